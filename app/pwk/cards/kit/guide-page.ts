import { Component, input } from '@angular/core';
import { NavigationButtonsComponent } from './navigation-buttons';

/** The frame of a page that only tells. Its text is the content, with a heading of its own where none is given here. */
@Component({
  selector: 'guide-page',
  imports: [NavigationButtonsComponent],
  template: `
    <div [class.card-body]="buttons.partUsesDocCardType">
      @if (heading()) {
        <h1 id="card-heading">{{ heading() }}</h1>
      }
      <ng-content />
    </div>
    <navigation-buttons #buttons />
  `,
})
export class GuidePageComponent {
  readonly heading = input('');
}
