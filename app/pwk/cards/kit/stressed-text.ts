import { Component, input } from '@angular/core';

/** A text in which the words *between asterisks* are stressed. */
@Component({
  selector: 'stressed-text',
  template: `
    @for (words of text().split('*'); track $index) {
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
}
