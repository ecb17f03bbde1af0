import { Component, inject } from '@angular/core';
import { SessionService } from '../../store/session-service';

/** When a green card ends after two years, and who files Form I-751 then. */
@Component({
  selector: 'removal-of-conditions',
  template: `
    <p>
      If {{ ss.sponsor.firstName }} and {{ alien }} had been married less than two years on the day {{ alien }} became a
      permanent resident, USCIS grants {{ alien }} conditional permanent resident status for two years (INA section
      216). Together, you then file Form I-751, Petition to Remove Conditions on Residence, during the 90 days right
      before the conditional status expires.
    </p>
    <p>
      {{ alien }} files Form I-751 alone, and may do so at any time, if the marriage has ended by divorce or annulment,
      if {{ ss.sponsor.firstName }} has died, or if {{ ss.sponsor.firstName }} has abused {{ alien }} or {{ alien }}'s
      child. An immigration lawyer can help with this.
    </p>
  `,
})
export class RemovalOfConditionsComponent {
  readonly ss = inject(SessionService);

  get alien(): string {
    return this.ss.alien.firstName;
  }
}
