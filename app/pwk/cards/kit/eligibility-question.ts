import { Component, inject, input } from '@angular/core';
import type { CaseVariableName } from '../../store/case-variables';
import { SessionService } from '../../store/session-service';
import type { YesNoGroup } from './form-controls';
import { NotEligibleMessageComponent } from './not-eligible-message';
import { YesnoComponent } from './yesno';

/**
 * A question whose Yes means that the case needs more than the product covers. The case variable `flag` follows the
 * couple's clicks, the notice the answer. Its content, such as help, stands at the label.
 */
@Component({
  selector: 'eligibility-question',
  imports: [NotEligibleMessageComponent, YesnoComponent],
  template: `
    <yesno [label]="label()" [yesNoForm]="yesNoForm()" (onYes)="setEligible(false)" (onNo)="setEligible(true)">
      <ng-content />
    </yesno>
    @if (yesNoForm().value.yesNo) {
      <not-eligible-message [notEligibleReason]="notEligibleReason()" />
    }
  `,
})
export class EligibilityQuestionComponent {
  readonly label = input('');
  readonly yesNoForm = input.required<YesNoGroup>();
  readonly flag = input.required<CaseVariableName>();
  readonly notEligibleReason = input.required<string>();
  private readonly ss = inject(SessionService);

  setEligible(eligible: boolean): void {
    this.ss.setMiscBoolean(this.flag(), eligible);
  }
}
