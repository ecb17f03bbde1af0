import { Directive, ElementRef, inject } from '@angular/core';
import { NgControl, type FormControl } from '@angular/forms';

/** What the forms want of a text, or the text as it is where there is nothing to be read. */
type Reading = (typed: string) => string;

const blanksAndDashes = /[\s\p{Pd}]/gu;

/** "A 204-118-375", "USCIS# 204-118-375" → 204118375 */
export const readDigits: Reading = (typed) =>
  /^(?:uscis|[a-z])?#?(\d*)$/i.exec(typed.replace(blanksAndDashes, ''))?.[1] ?? typed;

/** "012-345 678a1" → 012345678A1 */
export const readLettersAndDigits: Reading = (typed) => typed.replace(blanksAndDashes, '').toUpperCase();

/** "$71,840.00" → 71840, and a loss, "(1,250)" → -1250 */
export const readWholeDollars: Reading = (typed) => {
  const [, minus, dollars] = /^([-(]?)(\d+)(?:\.\d{0,2})?\)?$/.exec(readDollars(typed)) ?? [];
  return dollars === undefined ? typed : (minus && '-') + dollars;
};

/** "$1,250.50" → 1250.50 */
export const readDollars: Reading = (typed) =>
  typed
    .replace(/[−–]/g, '-')
    .replace(/[$\s]/g, '')
    .replace(/,(?=\d{3}(?!\d))/g, '');

/** The card's "12/27" → 12/2027 */
export const readExpiration: Reading = (typed) => typed.replace(/^\s*(\d\d)\s*\/\s*(\d\d)\s*$/, '$1/20$2');

/**
 * Numbers are typed and pasted as papers show them. The control holds them as the forms want them; the field shows the
 * text as it was typed, so that the cursor stays where it is, until it is left.
 */
export function readBy<Control extends FormControl<string | null>>(read: Reading, control: Control): Control {
  const setValue = control.setValue.bind(control);
  control.setValue = (value, options) => setValue(typeof value === 'string' ? read(value) : value, options);
  return control;
}

@Directive({ selector: '[showsWhatWasRead]', host: { '(change)': 'showValue()' } })
export class ShowsWhatWasReadDirective {
  private readonly field = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;
  private readonly binding = inject(NgControl, { optional: true, self: true });

  showValue(): void {
    const value: unknown = this.binding?.control?.value;
    if (typeof value === 'string' && this.field.matches('input') && this.field.value !== value)
      this.field.value = value;
  }
}
