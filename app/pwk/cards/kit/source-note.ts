import { Component, computed, input } from '@angular/core';
import { officialInstructions } from '../../../common/outside-sites';

/**
 * Tells where the text above it comes from: `<source-note instructions="I-130 Pages 8 & 9, I-485 Page 7" />`. What is no
 * form's instructions is its content.
 */
@Component({
  selector: 'source-note',
  template: `
    Source:
    @for (link of links(); track link.text) {
      <a [href]="link.address" target="_blank">{{ link.text }}</a><ng-container>{{ $last ? '' : ', ' }}</ng-container>
    }
    <ng-content />
  `,
  host: { class: 'mi-source' },
  styles: ':host { display: block; }',
})
export class SourceNoteComponent {
  readonly instructions = input('');
  readonly links = computed(() =>
    this.instructions()
      .split(/, (?=I-)/)
      .filter(Boolean)
      .map((cited) => {
        const [form = '', ...place] = cited.split(' ');
        return { text: `USCIS Form ${form} Instructions ${place.join(' ')}`, address: officialInstructions(form) };
      }),
  );
}
