import { Component, computed, input } from '@angular/core';
import { officialForm, officialInstructions } from '../../../common/outside-sites';

/**
 * Names the forms that a page draws on: `<source-line forms="I-130, I-485 Instructions Page 17" />`. Without them, what
 * the page cites is the element's content.
 */
@Component({
  selector: 'source-line',
  template: `
    Sources for this page (unless otherwise cited above):
    @if (links().length) {
      USCIS {{ links().length > 1 ? 'Forms' : 'Form' }}
      @for (link of links(); track link.text) {
        <a [href]="link.address" target="_blank">{{ link.text }}</a>{{ $last ? '' : ', ' }}
      }
    }
    <ng-content />
  `,
  host: { class: 'sources' },
  styles: `
    :host {
      display: block;
    }
    a {
      white-space: nowrap;
    }
  `,
})
export class SourceLineComponent {
  readonly forms = input('');
  readonly links = computed(() =>
    this.forms()
      .split(', ')
      .filter(Boolean)
      .map((text) => {
        const [form, instructions] = text.split(' ') as [string, string?];
        return { text, address: instructions ? officialInstructions(form) : officialForm(form) };
      }),
  );
}
