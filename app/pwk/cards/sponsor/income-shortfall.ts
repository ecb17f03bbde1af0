import { Component, inject } from '@angular/core';
import { lawyerPage, officialInstructions } from '../../../common/outside-sites';
import { SessionService } from '../../store/session-service';

/** What a couple can do when the sponsor's own income is too low. */
@Component({
  selector: 'income-shortfall',
  templateUrl: './income-shortfall.html',
  styles: `
    :host {
      display: block;
      margin-bottom: 36px;
    }
  `,
})
export class IncomeShortfallComponent {
  readonly ss = inject(SessionService);
  readonly instructions = officialInstructions('I-864');
  readonly lawyerPage = lawyerPage;
}
