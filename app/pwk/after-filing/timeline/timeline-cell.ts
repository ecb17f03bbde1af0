import { Component, input } from '@angular/core';
import { DetailsPopoverComponent } from '../../cards/kit/details-popover';

/** One event beside the line, with its sign on the line. */
@Component({
  selector: 'timeline-cell',
  imports: [DetailsPopoverComponent],
  template: `
    <div [class]="badgeColor()"><i [class]="icon()" aria-hidden="true"></i></div>
    <div class="panel">
      <h2>{{ title() }}</h2>
      <p class="date">
        Around {{ date() }}
        @if (personalTimeline()) {
          <details-popover [cardDetails]="moreInfo()" fromTimeline />
        }
      </p>
      <div class="body" [innerHTML]="body()"></div>
    </div>
  `,
  styleUrl: './timeline-cell.css',
  host: { '[class.timeline-inverted]': '!isLeft(position())' },
})
export class TimelineCellComponent {
  readonly icon = input.required<string>();
  readonly position = input.required<string>();
  readonly badgeColor = input.required<string>();
  readonly title = input.required<string>();
  readonly date = input.required<string>();
  readonly moreInfo = input.required<string>();
  /** Markup. */
  readonly body = input.required<string>();
  readonly personalTimeline = input(false);

  isLeft(position: string): boolean {
    return position === 'left';
  }
}
