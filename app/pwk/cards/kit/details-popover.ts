import { booleanAttribute, Component, computed, input } from '@angular/core';
import { HelpButtonDirective } from './help-button';
import { lookupHelpText, type HelpTopic } from './help-texts';

let count = 0;

/** A short explanation beside a question, in a bubble. */
@Component({
  selector: 'details-popover',
  imports: [HelpButtonDirective],
  template: `
    <button type="button" class="help" [attr.popovertarget]="id">
      @if (isForSource()) {
        <i>[Source]</i>
      } @else {
        <i class="fa-solid fa-circle-info info-icon-size" [class.fa-xs]="fromTimeline()" aria-hidden="true"></i>
      }
    </button>
    <div popover class="popover" [class]="placement()" [id]="id" (beforetoggle)="wasOpened = true">
      @if (wasOpened) {
        @if (fromTimeline()) {
          {{ cardDetails() }}
        } @else {
          @if (helpContent()?.title; as title) {
            <p class="popover-header">{{ title }}</p>
          }
          <div [innerHTML]="helpContent()?.body"></div>
        }
      }
    </div>
  `,
  host: { '(click)': 'onClick($event)' },
})
export class DetailsPopoverComponent {
  readonly topicName = input<HelpTopic>();
  readonly placement = input<'top' | 'bottom'>('top');
  readonly isForSource = input(false, { transform: booleanAttribute });
  /** Shows the text `cardDetails` in place of a topic. */
  readonly fromTimeline = input(false, { transform: booleanAttribute });
  readonly cardDetails = input('');

  readonly id = `details-${++count}`;
  readonly helpContent = computed(() => lookupHelpText(this.topicName() ?? ''));
  wasOpened = false;

  /** A click in the bubble closes it, and ticks no box in whose text it stands. */
  onClick(event: Event): void {
    const target = event.target as Element;
    const bubble = target.closest<HTMLElement>('[popover]');
    if (bubble && !target.closest('a')) event.preventDefault();
    bubble?.hidePopover();
  }
}
