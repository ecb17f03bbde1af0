import { Component } from '@angular/core';
import { lawyerPage } from '../../../common/outside-sites';
import { environment } from '../../wizard/environment';

/** Sentences for the end of a paragraph: a lawyer for a short question. Its content replaces the way to reach him. */
@Component({
  selector: 'recommended-lawyer',
  template: `
    A lawyer we work with gives {{ offer }}.
    <ng-content>Here is <a [href]="page" target="_blank">his contact information</a>.</ng-content>
  `,
})
export class RecommendedLawyerComponent {
  readonly page = lawyerPage;
  readonly offer = environment.lawyerOffer || 'short consultations';
}
