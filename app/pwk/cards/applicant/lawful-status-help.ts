import { Component, inject } from '@angular/core';
import { helpSite, uscisSite } from '../../../common/outside-sites';
import { lawyerPage } from '../../../common/sources';
import { SessionService } from '../../store/session-service';

const greenCardPages = `${uscisSite}/green-card/green-card-processes-and-procedures`;

/** When a permanent resident's spouse has to be in lawful status, and what that is. */
@Component({
  selector: 'lawful-status-help',
  templateUrl: './lawful-status-help.html',
  host: { class: 'alert' },
  styles: `
    :host {
      display: block;
      margin-top: -18px;
    }
  `,
})
export class LawfulStatusHelpComponent {
  readonly ss = inject(SessionService);
  readonly helpSite = helpSite;
  readonly uscisSite = uscisSite;
  readonly lawyerPage = lawyerPage;
  readonly adjustment = `${greenCardPages}/adjustment-of-status`;
  readonly filingCharts = `${greenCardPages}/visa-availability-priority-dates/adjustment-of-status-filing-charts-from-the-visa-bulletin`;
}
