import { booleanAttribute, Component, computed, input } from '@angular/core';
import { NgbPopover } from '@ng-bootstrap/ng-bootstrap';
import { lookupHelpText, type HelpTopic } from './help-texts';

/** A short explanation beside a question, in a bubble. */
@Component({
  selector: 'details-popover',
  imports: [NgbPopover],
  template: `
    <button
      type="button"
      class="help"
      [attr.aria-label]="isForSource() ? null : 'Help'"
      [ngbPopover]="body"
      [popoverTitle]="fromTimeline() ? null : topic()?.title"
      [placement]="placement()"
    >
      @if (isForSource()) {
        <i>[Source]</i>
      } @else {
        <i class="fa-solid fa-circle-info info-icon-size" [class.fa-xs]="fromTimeline()" aria-hidden="true"></i>
      }
    </button>
    <ng-template #body>
      @if (fromTimeline()) {
        {{ cardDetails() }}
      } @else {
        <div [innerHTML]="topic()?.body"></div>
      }
    </ng-template>
  `,
  host: { '(click)': 'onClick($event)' },
})
export class DetailsPopoverComponent {
  readonly topicName = input<HelpTopic>();
  readonly placement = input('top');
  readonly isForSource = input(false, { transform: booleanAttribute });
  /** Shows the text `cardDetails` in place of a topic. */
  readonly fromTimeline = input(false, { transform: booleanAttribute });
  readonly cardDetails = input('');

  readonly topic = computed(() => lookupHelpText(this.topicName() ?? ''));

  /** In the text of a box, a click on the explanation does not tick the box. */
  onClick(event: Event): void {
    if (!(event.target as Element).closest('a')) event.preventDefault();
  }
}
