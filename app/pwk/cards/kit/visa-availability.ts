import { Component, inject } from '@angular/core';
import { uscisPages } from '../../../common/outside-pages';
import { SessionService } from '../../store/session-service';

/** For the spouse of a permanent resident in the United States: Form I-485 must not come too early. */
@Component({
  selector: 'visa-availability',
  template: `
    Is a Green Card available to {{ ss.alien.firstName }} in the month in which the package arrives? Open that month on
    the <a [href]="bulletin" target="_blank">USCIS Visa Bulletin information page</a>, and look at category "F2A". The
    chart must show a "C" there, or a date that is later than your priority date{{ priorityDate }}. USCIS rejects a Form
    I-485 that comes too early.
  `,
})
export class VisaAvailabilityComponent {
  readonly ss = inject(SessionService);
  readonly bulletin = uscisPages.filingCharts;

  get priorityDate(): string {
    const date = this.ss.I130ReceiptComponent.i130PriorityDate;
    return date ? ` (${date.format()})` : '';
  }
}
