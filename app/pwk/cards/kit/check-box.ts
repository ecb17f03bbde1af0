import { Component, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';

/** A single statement that is true when ticked. Its text is the element's content. */
@Component({
  selector: 'check-box',
  imports: [ReactiveFormsModule],
  template: `
    <div class="options">
      <label>
        <input type="checkbox" [formControl]="control()" />
        <span><ng-content /></span>
      </label>
    </div>
  `,
  host: { class: 'question' },
})
export class CheckBoxComponent {
  readonly control = input.required<FormControl<boolean | null>>();
}
