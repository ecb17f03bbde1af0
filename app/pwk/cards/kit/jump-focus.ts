import { Directive, effect, ElementRef, inject, input } from '@angular/core';

/** Moves the keyboard to its field whenever the value turns true. */
@Directive({ selector: '[jumpFocus]' })
export class JumpFocusDirective {
  readonly jumpFocus = input.required<boolean>();

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    effect(() => this.jumpFocus() && nativeElement.focus());
  }
}
