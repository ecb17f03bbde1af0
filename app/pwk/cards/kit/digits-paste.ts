import { Directive, ElementRef, inject } from '@angular/core';
import { FormControl, NgControl } from '@angular/forms';

/**
 * Numbers are copied as papers show them, "A 204-118-375", into fields that have room for the digits alone. What such a
 * field would cut or refuse comes in without its leading letter, blanks and dashes.
 */
@Directive({ selector: '[digitsPaste]', host: { '(paste)': 'onPaste($event)' } })
export class DigitsPasteDirective {
  private readonly field = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;
  private readonly binding = inject(NgControl, { optional: true, self: true });

  onPaste(event: ClipboardEvent): void {
    const text = event.clipboardData?.getData('text/plain') ?? '';
    const digits = digitsOf(text);
    if (!digits || this.takes(text) || !this.takes(digits)) return;
    event.preventDefault();
    // The only way that the browser's own undo knows of.
    document.execCommand('insertText', false, digits);
  }

  private takes(text: string): boolean {
    const { maxLength } = this.field;
    return (
      !(text.length > maxLength && maxLength >= 0) && new FormControl(text, this.binding?.control?.validator).valid
    );
  }
}

/** Empty if there is more than one number. */
export function digitsOf(text: string): string {
  return /^[a-z]?(\d+)$/i.exec(text.replace(/[\s\p{Pd}]/gu, ''))?.[1] ?? '';
}
