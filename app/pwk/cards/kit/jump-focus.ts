import { Directive, effect, ElementRef, inject, input } from '@angular/core';

/** Moves the keyboard to its field whenever the value turns true; what is typed next replaces the text there. */
@Directive({ selector: '[jumpFocus]' })
export class JumpFocusDirective {
  readonly jumpFocus = input.required<boolean>();

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLInputElement>>(ElementRef);
    effect(() => {
      if (!this.jumpFocus() || nativeElement.matches(':focus')) return;
      nativeElement.focus();
      nativeElement.select();
    });
  }
}
