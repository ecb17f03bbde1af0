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
  private readonly fields = [
    ...Object.values(this.sessionForm.controls.currentAddressOutsideUs.controls),
    this.sessionForm.controls.yesNoForeignAddressAlphabet.controls.yesNo,
  ];

  /** Who lives in the United States may have no home abroad any more: only a begun address wants its rest. */
  override ngOnInit(): void {
    super.ngOnInit();
    if (!this.ss.alienIsInUs) return;
    for (const field of this.fields) {
      const { validator } = field;
      field.setValidators((control) => (this.isBegun ? (validator?.(control) ?? null) : null));
    }
    this.onValueChanged();
  }

  override onValueChanged(): void {
    for (const field of this.fields) field.updateValueAndValidity({ emitEvent: false });
  }

  /** Whoever passes the page by has said that there is none. */
  protected override onLeave(): void {
    if (this.ss.alienIsInUs) this.sessionForm.markAsDirty();
    super.onLeave();
  }

  private get isBegun(): boolean {
    const { addressTypeDropdown: _, ...typed } = this.sessionForm.controls.currentAddressOutsideUs.getRawValue();
    return Object.values(typed).some(Boolean);
  }
}
