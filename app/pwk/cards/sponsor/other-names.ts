import { Component } from '@angular/core';
import { makeOtherNamesForm, OtherNamesQuestions } from '../blocks/other-names';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';

@Component({
  selector: 'app-card6',
  imports: [CardParts, OtherNamesQuestions],
  template: `
    <card-frame
      [card]="this"
      heading="Has {{ person.firstName }} ever used names other than &quot;{{ person.fullName }}&quot;?"
    >
      <other-names [form]="sessionForm" [person]="person" />
      <source-line forms="I-130" />
    </card-frame>
  `,
})
export class SponsorOtherNamesComponent extends CardBase {
  readonly componentName = 'SponsorOtherNamesComponent';
  protected override readonly about = 'sponsor';
  readonly sessionForm = makeOtherNamesForm();
}
