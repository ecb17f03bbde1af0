import { Component, input } from '@angular/core';

/** A typed name may hold asterisks of its own. Those that stress begin a word. */
export const stress = /(?<![\p{L}\p{N}*])\*(?!\s)([^*]+)(?<!\s)\*(?!\*)/u;

/** A text in which the words *between asterisks* are stressed. */
@Component({
  selector: 'stressed-text',
  template: `
    @for (words of text().split(stress); track $index) {
      <span [class.stressed]="$odd">{{ words }}</span>
    }
  `,
  styles: `
    .stressed {
      font-weight: 800;
      text-decoration: underline;
      text-underline-offset: 3px;
    }
  `,
})
export class StressedTextComponent {
  readonly text = input.required<string>();
  readonly stress = stress;
}
