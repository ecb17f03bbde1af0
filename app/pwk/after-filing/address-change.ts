import { Component, inject } from '@angular/core';
import { uscisPages } from '../../common/outside-pages';
import { SessionService } from '../store/session-service';

/** Its content says what else depends on it. */
@Component({
  selector: 'applicant-address-change',
  template: `
    <p>
      When {{ ss.alien.firstName }} moves, {{ ss.alien.firstName }} must update the address with USCIS within 10 days of
      moving to the new address. <ng-content /> Changing the address with the U.S. Postal Service does not update it
      with USCIS. The <a [href]="changeOfAddress" target="_blank">USCIS Change of Address Information</a> page explains
      how to update it.
    </p>
  `,
})
export class ApplicantAddressChangeComponent {
  readonly ss = inject(SessionService);
  readonly changeOfAddress = uscisPages.changeOfAddress;
}

/** Its content says how long the duty lasts. */
@Component({
  selector: 'sponsor-address-change',
  template: `
    <p>
      When {{ ss.sponsor.firstName }} moves<ng-content />, {{ ss.sponsor.firstName }} should notify USCIS of the change
      within 30 days of the change by filing <a [href]="sponsorAddress" target="_blank">Form I-865</a>.
      @if (!ss.sponsorIsCitizen) {
        As a Green Card holder, {{ ss.sponsor.firstName }} must also
        <a [href]="changeOfAddress" target="_blank">report the new address</a> within 10 days.
      }
    </p>
  `,
})
export class SponsorAddressChangeComponent {
  readonly ss = inject(SessionService);
  readonly changeOfAddress = uscisPages.changeOfAddress;
  readonly sponsorAddress = uscisPages.sponsorAddress;
}
