import { booleanAttribute, Directive, ElementRef, inject, input, type DoCheck, type OnDestroy } from '@angular/core';
import { NgControl } from '@angular/forms';
import { afterPress } from './after-press';
import { validationMessages } from './validation-messages';

let count = 0;

/**
 * Shows at a field what is wrong with its answer: at once on a card that was edited on an earlier visit, otherwise as
 * soon as the field was left. On the last option of a group it speaks for the group.
 */
@Directive({
  selector: '[myValidator]',
  host: {
    '(focusout)': 'onLeave()',
    '[class.error-box]': 'messages',
    '[attr.aria-invalid]': 'messages ? true : null',
    '[attr.aria-describedby]': 'messages ? block.id : null',
  },
})
export class MyValidatorDirective implements DoCheck, OnDestroy {
  readonly isOn = input(true, { alias: 'myValidator', transform: booleanAttribute });
  private readonly field = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly binding = inject(NgControl);
  protected readonly block = document.createElement('span');
  protected messages: readonly string[] | null = null;
  private wasLeft = false;

  constructor() {
    this.block.id = `message-${++count}`;
    this.block.className = 'error-message';
  }

  ngDoCheck(): void {
    const { control } = this.binding;
    const messages = control && this.isOn() ? validationMessages(control, this.wasLeft) : null;
    if (String(messages) === String(this.messages)) return;
    this.messages = messages;
    this.block.replaceChildren(...(messages ?? []).map(lineOf));
    if (messages) this.placeBelow();
    else this.block.remove();
  }

  onLeave(): void {
    afterPress(() => (this.wasLeft = true));
  }

  ngOnDestroy(): void {
    this.block.remove();
  }

  /** Below the whole row where the field is one of several, and below the messages of the fields before it. */
  private placeBelow(): void {
    if (this.block.isConnected) return;
    let above = this.field.closest('.options') ?? this.field.closest('.input-group') ?? this.field;
    while (above.nextElementSibling?.matches('.error-message')) above = above.nextElementSibling;
    above.after(this.block);
  }
}

function lineOf(message: string): HTMLElement {
  const line = document.createElement('span');
  line.className = 'block-span';
  line.textContent = message;
  return line;
}
