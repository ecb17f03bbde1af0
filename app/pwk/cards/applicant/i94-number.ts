import { Component } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { ExpiredPassportComponent } from '../blocks/expired-passport';
import { OtherPetitionerComponent } from '../blocks/other-petitioner';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import {
  makeAccountNumberControl,
  makeAlienNumberControl,
  makeCountryControl,
  makeDateGroup,
  makeTextControl,
  makeYesNoGroup,
} from '../kit/form-controls';
import { ItemList } from '../kit/item-list';
import { readBy, readDigits } from '../kit/typed-numbers';
import { patternValidator } from '../kit/validators';

@Component({
  selector: 'app-i94-number',
  imports: [CardParts, ExpiredPassportComponent, OtherPetitionerComponent],
  templateUrl: './i94-number.html',
})
export class I94NumberComponent extends CardBase {
  readonly componentName = 'I94NumberComponent';
  readonly sessionForm = new FormGroup({
    yesNoEverInUs: makeYesNoGroup(),
    abroadAlienPassportNumber: makeTextControl(false),
    abroadAlienPassportCountryOfIssuance: makeCountryControl(),
    abroadAlienPassportExpiration: makeDateGroup(),
    currentANum: makeAlienNumberControl(false),
    accNum: makeAccountNumberControl(),
    sevisNum: readBy(
      readDigits,
      new FormControl<string | null>(null, patternValidator(/^[0-9]{0,11}$/, 'Should be a number up to 11 digits')),
    ),
    yesNoOtherANums: makeYesNoGroup(),
    prevANums: new ItemList(() => new FormGroup({ prevANum: makeAlienNumberControl() })),
    prevFiling: makeTextControl(),
  });
}
