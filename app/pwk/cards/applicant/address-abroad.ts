import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeAddressGroup, makePastDateGroup } from '../kit/form-controls';

/** Skipped while another card names such an address. */
@Component({
  selector: 'app-address-abroad',
  imports: [CardParts],
  template: `
    @let c = sessionForm.controls;
    @let name = person.firstName;
    <card-frame
      [card]="this"
      heading="What was {{ name }}'s most recent address outside the U.S. where {{
        name
      }} lived for more than one year?"
    >
      <address-fields [addressForm]="c.addressAbroad" usAddressDisabled />
      <div class="fields">
        <date label="Move in date" [dateForm]="c.moveInDate" />
        <date label="Move out date" [dateForm]="c.moveOutDate" [since]="c.moveInDate" />
      </div>
      <source-line forms="I-130A, I-485" />
    </card-frame>
  `,
})
export class AddressAbroadComponent extends CardBase {
  readonly componentName = 'AddressAbroadComponent';
  readonly sessionForm = new FormGroup({
    addressAbroad: makeAddressGroup('foreign'),
    moveInDate: makePastDateGroup(),
    moveOutDate: makePastDateGroup(),
  });
}
