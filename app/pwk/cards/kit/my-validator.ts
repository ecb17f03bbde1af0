import { booleanAttribute, Directive, ElementRef, inject, input, type DoCheck, type OnDestroy } from '@angular/core';
import { NgControl } from '@angular/forms';
import { validationMessages } from './validation-messages';

let count = 0;

/**
 * Shows at a field what is wrong with its answer: at once on a card that was edited on an earlier visit, otherwise as
 * soon as the field was left. On the last option of a group it speaks for the group.
 */
@Directive({ selector: '[myValidator]', host: { '(focusout)': 'wasLeft = true' } })
export class MyValidatorDirective implements DoCheck, OnDestroy {
  readonly isOn = input(true, { alias: 'myValidator', transform: booleanAttribute });
  private readonly field = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly binding = inject(NgControl);
  private readonly block = document.createElement('span');
  private shown = '';
  wasLeft = false;

  constructor() {
    this.block.id = `message-${++count}`;
    this.block.className = 'error-message';
  }

  ngDoCheck(): void {
    const { control } = this.binding;
    const messages = control && this.isOn() ? validationMessages(control, this.wasLeft) : null;
    const state = JSON.stringify(messages);
    if (state === this.shown) return;
    this.shown = state;

    this.field.classList.toggle('error-box', messages !== null);
    this.setAttribute('aria-invalid', messages && 'true');
    this.setAttribute('aria-describedby', messages && this.block.id);
    this.block.replaceChildren(...(messages ?? []).map(lineOf));
    if (messages) this.placeBelow();
    else this.block.remove();
  }

  ngOnDestroy(): void {
    this.block.remove();
  }

  /** Below the whole row where the field is one of several. */
  private placeBelow(): void {
    const row = this.field.closest('.options') ?? this.field.closest('.input-group') ?? this.field;
    row.after(this.block);
  }

  private setAttribute(name: string, value: string | null): void {
    if (value === null) this.field.removeAttribute(name);
    else this.field.setAttribute(name, value);
  }
}

function lineOf(message: string): HTMLElement {
  const line = document.createElement('span');
  line.className = 'block-span';
  line.textContent = message;
  return line;
}
