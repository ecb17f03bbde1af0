import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { keyboardSite } from '../../../common/outside-sites';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeNameGroup, makeYesNoGroup } from '../kit/form-controls';

@Component({ selector: 'app-card7', imports: [CardParts], templateUrl: './native-name.html' })
export class NativeNameComponent extends CardBase {
  readonly componentName = 'NativeNameComponent';
  readonly sessionForm = new FormGroup({
    yesNoAlphabet: makeYesNoGroup(),
    nameOriginalAlphabet: makeNameGroup(),
  });
  readonly keyboardPage = `${keyboardSite}/keyboard/`;
}
