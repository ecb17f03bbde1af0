import { Component } from '@angular/core';
import { MailingAddressQuestions, makeMailingAddressForm } from '../blocks/mailing-address';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';

@Component({
  selector: 'app-card2',
  imports: [CardParts, MailingAddressQuestions],
  template: `
    <card-frame
      [card]="this"
      heading="About {{ person.firstName }}'s mailing address{{ ss.alienIsInUs ? ' inside the U.S.' : '' }}"
    >
      @if (ss.alienIsInUs) {
        <details-modal topicName="mailingAddress" />
      }
      <mailing-address [form]="sessionForm" [person]="person" [insideUs]="ss.alienIsInUs" />
      <source-line forms="I-864, I-485, I-131, I-765" />
    </card-frame>
  `,
})
export class MailingAddressComponent extends CardBase {
  readonly componentName = 'MailingAddressComponent';
  readonly sessionForm = makeMailingAddressForm(this.ss.alienIsInUs ? 'US' : 'foreign');
}
