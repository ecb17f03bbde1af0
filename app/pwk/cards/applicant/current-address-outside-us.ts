import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { TypingHelpComponent } from '../blocks/typing-help';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeAddressGroup, makePastDateGroup, makeYesNoGroup } from '../kit/form-controls';
import { askOnceAddressBegun } from '../kit/once-begun';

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
    moveInDate: makePastDateGroup(),
  });

  /** Who lives in the United States may have no home abroad any more. */
  override ngOnInit(): void {
    super.ngOnInit();
    const { currentAddressOutsideUs, yesNoForeignAddressAlphabet } = this.sessionForm.controls;
    if (this.ss.alienIsInUs) askOnceAddressBegun(currentAddressOutsideUs, yesNoForeignAddressAlphabet.controls.yesNo);
  }

  /** Whoever passes the page by has said that there is none. */
  protected override onLeave(): void {
    if (this.ss.alienIsInUs) this.sessionForm.markAsDirty();
    super.onLeave();
  }
}
