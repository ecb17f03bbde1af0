import { Component, input } from '@angular/core';
import { statePages } from '../../../common/outside-pages';
import { documentFinderPages } from '../document-finder';

/** How to look up what a certificate of each country must look like. */
@Component({
  selector: 'country-rules',
  template: `
    <p>
      Each country has its own requirements for an acceptable {{ certificate() }}. You can find them with the
      <a [href]="finder" target="_blank">Department of State Document Finder tool</a>: select the country from the list
      on the left-hand side, then scroll down to the section "{{ section() }}".
    </p>
    <p>
      Direct links to some popular countries:
      @for (country of countries; track country[0]) {
        <a [href]="country[1]" target="_blank">{{ country[0] }}</a>{{ $last ? '.' : ', ' }}
      }
    </p>
  `,
})
export class CountryRulesComponent {
  readonly certificate = input.required<string>();
  readonly section = input.required<string>();
  readonly finder = statePages.documentFinder;
  readonly countries = Object.entries(documentFinderPages);
}
