import { Component, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { NavigationButtonsComponent } from './navigation-buttons';
import { StepIntroComponent } from './step-intro';

/** A first page that opens a step in one category and a part of a submission in the others. Its text is the content. */
@Component({
  selector: 'intro-page',
  imports: [NavigationButtonsComponent, StepIntroComponent],
  template: `
    <div [class.card-body]="!opensStep">
      <step-intro [stepImg]="'assets/icons/' + picture()" [partTitle]="opensStep ? '' : partTitle()" />
      <ng-content />
    </div>
    <navigation-buttons />
  `,
})
export class IntroPageComponent {
  readonly partTitle = input.required<string>();
  /** A file of the icons. */
  readonly picture = input.required<string>();
  readonly opensStep = 'stepName' in inject(ActivatedRoute).snapshot.data;
}
