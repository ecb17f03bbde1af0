import { Component, inject } from '@angular/core';
import { uscisPages } from '../../../common/outside-pages';
import { officialFormPage, officialInstructions } from '../../../common/outside-sites';
import { SessionService } from '../../store/session-service';
import { RecommendedLawyerComponent } from '../kit/recommended-lawyer';

/** When a permanent resident's spouse has to be in lawful status, and what that is. */
@Component({
  selector: 'lawful-status-help',
  imports: [RecommendedLawyerComponent],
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
  readonly form = officialFormPage('I-485');
  readonly formInstructions = officialInstructions('I-485');
  readonly uscisPages = uscisPages;
}
