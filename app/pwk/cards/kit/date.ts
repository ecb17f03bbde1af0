import { DatePipe } from '@angular/common';
import { afterRenderEffect, Component, ElementRef, inject, input, viewChild } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { NgbDateParserFormatter, NgbInputDatepicker } from '@ng-bootstrap/ng-bootstrap';
import { dateFromFormValue } from '../../model/calendar-date';
import { firstDate, lastDate } from '../../model/values/my-date';
import { endBeforeStart } from '../../model/values/past-date';
import type { DateGroup } from './form-controls';
import { ControlLabelComponent, LabelledControl } from './labelled-control';
import { MyValidatorDirective } from './my-validator';
import { UsDateFormatter } from './us-date-formatter';

@Component({
  selector: 'date',
  imports: [ControlLabelComponent, DatePipe, MyValidatorDirective, NgbInputDatepicker, ReactiveFormsModule],
  providers: [{ provide: NgbDateParserFormatter, useClass: UsDateFormatter }],
  template: `
    <control-label [of]="this"><ng-content /></control-label>
    <div class="input-group short">
      <input
        [id]="id"
        placeholder="mm/dd/yyyy"
        autocomplete="off"
        ngbDatepicker
        #picker="ngbDatepicker"
        [minDate]="minDate"
        [maxDate]="maxDate"
        [firstDayOfWeek]="sunday"
        placement="bottom-start"
        [formControl]="dateForm().controls.date"
        myValidator
        [describedBy]="hint() ? hintId + ' ' + writtenOutId : writtenOutId"
        #field
      />
      <button type="button" class="btn" aria-label="Calendar" [disabled]="picker.disabled" (click)="toggle(picker)">
        <i class="fa-regular fa-calendar" aria-hidden="true"></i>
      </button>
    </div>
    <!-- For those who write the day first. -->
    <span class="written-out" [id]="writtenOutId" aria-live="polite">{{ validDate | date: 'longDate' }}</span>
    @if (isTooEarly) {
      <span class="error-message" role="alert">{{ endBeforeStart }}</span>
    }
  `,
  host: { class: 'question' },
})
export class DateComponent extends LabelledControl {
  readonly dateForm = input.required<DateGroup>();
  /** When that began which ends on this day. */
  readonly since = input<DateGroup>();
  readonly endBeforeStart = endBeforeStart;

  readonly minDate = firstDate;
  readonly maxDate = lastDate;
  readonly sunday = 7;
  readonly writtenOutId = `${this.id}-written-out`;
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  constructor() {
    super();
    // The picker itself shows nothing for a text that is no date.
    afterRenderEffect(() => {
      const { value } = this.dateForm().controls.date;
      if (typeof value === 'string') this.field().nativeElement.value = value;
    });
  }

  toggle(picker: NgbInputDatepicker): void {
    picker.toggle();
    // Once it has its place.
    setTimeout(() => this.element.querySelector('ngb-datepicker')?.scrollIntoView({ block: 'nearest' }));
  }

  get isTooEarly(): boolean {
    const [start, end] = [this.since()?.value, this.dateForm().value].map(dateFromFormValue);
    return !!start && !!end && end < start;
  }

  get validDate(): Date | null {
    const form = this.dateForm();
    return form.valid ? dateFromFormValue(form.value) : null;
  }
}
