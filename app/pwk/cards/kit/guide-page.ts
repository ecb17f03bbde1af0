import { Component, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { NavigationButtonsComponent } from './navigation-buttons';

/** The frame of a page that only tells. Its text is the content, with a heading of its own where none is given here. */
@Component({
  selector: 'guide-page',
  imports: [NavigationButtonsComponent],
  template: `
    <div [class.card-body]="isInDocPart">
      @if (heading()) {
        <h1 id="card-heading">{{ heading() }}</h1>
      }
      <ng-content />
    </div>
    <navigation-buttons />
  `,
})
export class GuidePageComponent {
  readonly heading = input('');
  /** Such a part leaves the space around a text to the page. */
  readonly isInDocPart = !!inject(ActivatedRoute).parent!.snapshot.data['partUsesDocCardType'];
}
