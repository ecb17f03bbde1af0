import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makePastDateGroup, makeYesNoGroup } from '../kit/form-controls';

@Component({
  selector: 'app-additional-employment-questions',
  imports: [CardParts],
  template: `
    @let c = sessionForm.controls;
    <card-frame [card]="this" heading="Is {{ person.firstName }} currently retired?">
      <yesno [yesNoForm]="c.yesNoRetired" />
      @if (c.yesNoRetired.value.yesNo) {
        <date class="inset" label="On what date did {{ person.firstName }} retire?" [dateForm]="c.retirementDate" />
      }
      <source-line forms="I-864" />
    </card-frame>
  `,
})
export class AdditionalEmploymentQuestionsComponent extends CardBase {
  readonly componentName = 'AdditionalEmploymentQuestionsComponent';
  protected override readonly about = 'sponsor';
  readonly sessionForm = new FormGroup({ yesNoRetired: makeYesNoGroup(), retirementDate: makePastDateGroup() });
}
