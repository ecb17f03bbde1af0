import { Component, inject } from '@angular/core';
import { officialInstructions } from '../../../common/outside-sites';
import { SessionService } from '../../store/session-service';
import { RecommendedLawyerComponent } from '../kit/recommended-lawyer';

/** What a couple can do when the sponsor's own income is too low. */
@Component({
  selector: 'income-shortfall',
  imports: [RecommendedLawyerComponent],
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
}
