import { Component, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { statePages, uscisPages } from '../../common/outside-pages';
import { SessionService } from '../store/session-service';

/** The spouse of a permanent resident waits for a green card to become available; the visa bulletin tells how long. */
@Component({
  selector: 'waiting-period',
  imports: [RouterLink],
  templateUrl: './waiting-period.html',
  styles: `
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
