import { Component, input } from '@angular/core';
import { statePages } from '../../../common/outside-pages';

@Component({
  selector: 'visa-center-deadline',
  template: `
    <b>Never leave NVC without an answer for a year:</b> it may then close the case, and the approved petition can be
    lost.
  `,
})
export class VisaCenterDeadlineComponent {}

/** How a case at the National Visa Center stays alive, and is not held up. */
@Component({
  selector: 'visa-center-account',
  imports: [VisaCenterDeadlineComponent],
  template: `
    <p>
      Sign in to the
      <a [href]="pages.consularApplicationCenter" target="_blank">Consular Electronic Application Center</a>
      often, until NVC has accepted every document. It shows there what is missing or has to be uploaded again. Only
      then does
      {{ applicant() }} get an interview.
    </p>
    <p><visa-center-deadline /></p>
  `,
})
export class VisaCenterAccountComponent {
  readonly applicant = input.required<string>();
  readonly pages = statePages;
}
