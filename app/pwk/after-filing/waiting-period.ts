import { Component, inject } from '@angular/core';
import { statePages, uscisPages } from '../../common/outside-pages';
import { NewCitizenComponent } from '../cards/kit/new-citizen';
import { SessionService } from '../store/session-service';

/** The spouse of a permanent resident waits for a green card to become available; the visa bulletin tells how long. */
@Component({
  selector: 'waiting-period',
  imports: [NewCitizenComponent],
  templateUrl: './waiting-period.html',
  styles: `
    :host {
      display: block;
      margin-top: 36px;
    }
    img {
      width: 100%;
      border: 1px solid var(--line);
    }
  `,
})
export class WaitingPeriodComponent {
  readonly ss = inject(SessionService);
  readonly uscisBulletin = uscisPages.filingCharts;
  readonly stateBulletin = statePages.visaBulletin;
}
