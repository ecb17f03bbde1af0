import { Component, input } from '@angular/core';
import { NavigationButtonsComponent } from '../../cards/kit/navigation-buttons';
import { StressedTextComponent } from '../../cards/kit/stressed-text';
import { ChecklistComponent } from './checklist';

/** The frame of a document card: its guidance is the content, together with its source line. */
@Component({
  selector: 'document-card',
  imports: [ChecklistComponent, NavigationButtonsComponent, StressedTextComponent],
  template: `
    <div class="card-header">
      <h1 id="card-heading">{{ heading() }}</h1>
      @if (badge()) {
        <p>
          <span class="badge">{{ badge() }}</span>
        </p>
      }
      <ng-content />
    </div>
    <div class="card-body">
      @if (hasList()) {
        <h2><stressed-text [text]="listTitle()" /></h2>
        <checklist [category]="card().category" [componentName]="card().componentName" />
        <ng-content select="source-line" />
      } @else {
        <ng-content select="[in-place-of-list]" />
      }
    </div>
    <navigation-buttons />
  `,
  styles: `
    h1:not(:has(+ p > .badge)) {
      margin-bottom: 16px;
    }
    .card-body h2 {
      font-size: 19px;
    }
  `,
})
export class DocumentCardComponent {
  readonly card = input.required<{ readonly componentName: string; readonly category: string }>();
  readonly heading = input.required<string>();
  readonly badge = input('');
  readonly listTitle = input('Provide the following documents, if applicable:');
  /** Without it stands what the content marks with `in-place-of-list`. */
  readonly hasList = input(true);
}
