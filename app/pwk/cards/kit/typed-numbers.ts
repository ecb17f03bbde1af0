import { Directive, ElementRef, inject } from '@angular/core';
import { NgControl, type FormControl } from '@angular/forms';
import type { Reading } from '../../model/readings';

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
