import { Component, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { GuidePageComponent } from './guide-page';
import { StepIntroComponent } from './step-intro';

/** A first page that opens a step in one category and a part of a submission in the others. Its text is the content. */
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
  readonly partTitle = input.required<string>();
  /** A file of the icons. */
  readonly picture = input.required<string>();
  readonly opensStep = 'stepName' in inject(ActivatedRoute).snapshot.data;
}
