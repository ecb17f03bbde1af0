import { Component, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { GuidePageComponent } from './guide-page';
import { StepIntroComponent } from './step-intro';

/** A page under a heading and a picture. Where it opens a step, the heading is the step's. */
@Component({
  selector: 'intro-page',
  imports: [GuidePageComponent, StepIntroComponent],
  template: `
    <guide-page>
      <step-intro [stepImg]="'assets/icons/' + picture()" [partTitle]="opensStep ? '' : partTitle()" />
      <ng-content />
    </guide-page>
  `,
})
export class IntroPageComponent {
  readonly partTitle = input('');
  /** A file of the icons. */
  readonly picture = input.required<string>();
  readonly opensStep = 'stepName' in inject(ActivatedRoute).snapshot.data;
}
