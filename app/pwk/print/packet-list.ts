import { Component, inject } from '@angular/core';
import { SessionService } from '../store/session-service';

/** The two packets of an application that is sent all at once. */
@Component({
  selector: 'packet-list',
  template: `
    <ul>
      <li>
        The Petition for Alien Relative packet – used by {{ ss.sponsor.firstName }} to establish the existence of a
        marital relationship with {{ ss.alien.firstName }}
      </li>
      <li>
        The Adjustment of Status packet – used by {{ ss.alien.firstName }} to apply for lawful permanent resident status
        (commonly known as Green Card)
      </li>
    </ul>
  `,
})
export class PacketListComponent {
  readonly ss = inject(SessionService);
}
