import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { NgbDateParserFormatter, NgbInputDatepicker } from '@ng-bootstrap/ng-bootstrap';
import type { DateGroup } from './form-controls';
import { ControlLabelComponent, LabelledControl } from './labelled-control';
import { MyValidatorDirective } from './my-validator';
import { UsDateFormatter } from './us-date-formatter';

@Component({
  selector: 'date',
  imports: [ControlLabelComponent, MyValidatorDirective, NgbInputDatepicker, ReactiveFormsModule],
  providers: [{ provide: NgbDateParserFormatter, useClass: UsDateFormatter }],
  template: `
    <control-label [of]="this"><ng-content /></control-label>
    <div class="input-group short">
      <input
        [id]="id"
        placeholder="mm/dd/yyyy"
        autocomplete="off"
        [attr.aria-description]="hint() || null"
        ngbDatepicker
        #picker="ngbDatepicker"
        [minDate]="minDate"
        [maxDate]="maxDate"
        [firstDayOfWeek]="sunday"
        [formControl]="dateForm().controls.date"
        myValidator
      />
      <button type="button" class="btn" aria-label="Calendar" [disabled]="picker.disabled" (click)="picker.toggle()">
        <i class="fa-regular fa-calendar" aria-hidden="true"></i>
      </button>
    </div>
  `,
  host: { class: 'question' },
})
export class DateComponent extends LabelledControl {
  readonly dateForm = input.required<DateGroup>();

  readonly minDate = { year: 1900, month: 1, day: 1 };
  readonly maxDate = { year: 2100, month: 12, day: 31 };
  readonly sunday = 7;
}
