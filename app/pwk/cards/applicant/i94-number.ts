import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { textRules } from '../../model/text-rules';
import { ExpiredPassportComponent } from '../blocks/expired-passport';
import { OtherPetitionerComponent } from '../blocks/other-petitioner';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import {
  makeAccountNumberControl,
  makeAlienNumberControl,
  makeControlBy,
  makeCountryControl,
  makeDateGroup,
  makeTextControl,
  makeYesNoGroup,
} from '../kit/form-controls';
import { askOnceBegun } from '../kit/once-begun';
import { ItemList } from '../kit/item-list';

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
    sevisNum: makeControlBy(textRules.sevisNumber, false),
    yesNoOtherANums: makeYesNoGroup(),
    prevANums: new ItemList(() => new FormGroup({ prevANum: makeAlienNumberControl() })),
    prevFiling: makeTextControl(),
  });

  /** Many get their first passport after the petition. */
  override ngOnInit(): void {
    super.ngOnInit();
    const c = this.sessionForm.controls;
    askOnceBegun([
      c.abroadAlienPassportNumber,
      c.abroadAlienPassportCountryOfIssuance,
      c.abroadAlienPassportExpiration.controls.date,
    ]);
  }
}
