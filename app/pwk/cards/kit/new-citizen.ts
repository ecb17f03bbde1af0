import { booleanAttribute, Component, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { SessionService } from '../../store/session-service';

/** What to do once the sponsor is no longer a permanent resident but a citizen. The page says "Then" before it. */
@Component({
  selector: 'new-citizen',
  imports: [RouterLink],
  template: `
    @if (!hasNewAnswers()) {
      <a routerLink="/screening">change your first answers</a>{{ ss.alienIsInUs ? '.' : ', and ' }}
    }
    @if (!ss.alienIsInUs) {
      send a copy of the naturalization certificate to USCIS or, once it has your case, to NVC.
    }
    @if (ss.AlienChildrenComponent.yesNoChildren.isTrue) {
      Does a child of {{ ss.alien.firstName }} need a Green Card, too? As a citizen, {{ ss.sponsor.firstName }} must
      file a separate Form I-130 for the child, if that has not been done.
    }
  `,
})
export class NewCitizenComponent {
  /** The first answers already say so. */
  readonly hasNewAnswers = input(false, { transform: booleanAttribute });
  readonly ss = inject(SessionService);
}
