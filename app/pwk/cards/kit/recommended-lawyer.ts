import { Component } from '@angular/core';
import { recommendedLawyer } from '../../../common/sources';
import { environment } from '../../wizard/environment';

/** Markup. */
export const lawyerForQuestions = recommendedLawyer(environment.lawyerOffer || undefined);

@Component({ selector: 'recommended-lawyer', template: '<span [innerHTML]="text"></span>' })
export class RecommendedLawyerComponent {
  readonly text = lawyerForQuestions;
}
