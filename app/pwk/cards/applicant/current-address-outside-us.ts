import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { TypingHelpComponent } from '../blocks/typing-help';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeAddressGroup, makeDateGroup, makeYesNoGroup } from '../kit/form-controls';

@Component({
  selector: 'app-current-address-outside-us',
  imports: [CardParts, TypingHelpComponent],
  templateUrl: './current-address-outside-us.html',
})
export class CurrentAddressOutsideUsComponent extends CardBase {
  readonly componentName = 'CurrentAddressOutsideUsComponent';
  readonly sessionForm = new FormGroup({
    currentAddressOutsideUs: makeAddressGroup('foreign'),
    yesNoForeignAddressAlphabet: makeYesNoGroup(),
    currentAddressOutsideUsNative: makeAddressGroup('foreign'),
    moveInDate: makeDateGroup(),
  });
}
