import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeAddressGroup } from '../kit/form-controls';

@Component({
  selector: 'app-card3',
  imports: [CardParts],
  template: `
    <card-frame [card]="this" heading="About {{ person.firstName }}'s future address inside the U.S.">
      <address-fields
        label="Provide the address in the United States where {{ person.firstName }} intends to live:"
        [addressForm]="sessionForm.controls.intendedUsAddress"
        inGreyBox
        foreignAddressDisabled
      />
      <source-line forms="I-130" />
    </card-frame>
  `,
})
export class IntendedUsAddressComponent extends CardBase {
  readonly componentName = 'IntendedUsAddressComponent';
  readonly sessionForm = new FormGroup({ intendedUsAddress: makeAddressGroup('US') });
}
