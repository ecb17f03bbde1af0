import { Component } from '@angular/core';
import { recommendedLawyer } from '../../../common/sources';

@Component({ selector: 'recommended-lawyer', template: '<span [innerHTML]="text"></span>' })
export class RecommendedLawyerComponent {
  readonly text = recommendedLawyer;
}
