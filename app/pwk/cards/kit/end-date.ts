import { Component, input } from '@angular/core';
import type { FormControl } from '@angular/forms';
import { CheckBoxComponent } from './check-box';
import { DateComponent } from './date';
import type { DateGroup } from './form-controls';

/** The day on which something ended, unless a box says that it goes on. The box's statement is the element's content. */
@Component({
  selector: 'end-date',
  imports: [CheckBoxComponent, DateComponent],
  template: `
    <fieldset class="question">
      <legend>{{ label() }}<ng-content select="details-popover, details-modal, .hint" /></legend>
      <check-box [control]="unless()"><ng-content /></check-box>
      @if (!unless().value) {
        <date class="labels-hidden" [label]="label()" [dateForm]="dateForm()" [since]="since()" />
      }
    </fieldset>
  `,
})
export class EndDateComponent {
  readonly label = input.required<string>();
  readonly dateForm = input.required<DateGroup>();
  readonly since = input<DateGroup>();
  /** While ticked, no date is asked for. */
  readonly unless = input.required<FormControl<boolean | null>>();
}
