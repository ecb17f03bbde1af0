import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { TypingHelpComponent } from '../blocks/typing-help';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeNameGroup, makeYesNoGroup } from '../kit/form-controls';

@Component({
  selector: 'app-card7',
  imports: [CardParts, TypingHelpComponent],
  templateUrl: './native-name.html',
})
export class NativeNameComponent extends CardBase {
  readonly componentName = 'NativeNameComponent';
  readonly sessionForm = new FormGroup({
    yesNoAlphabet: makeYesNoGroup(),
    nameOriginalAlphabet: makeNameGroup(),
  });
}
