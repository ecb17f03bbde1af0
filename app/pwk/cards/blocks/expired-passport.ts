import { Component, input } from '@angular/core';
import { calendarDateFromFormValue, isPast } from '../../model/calendar-date';
import type { DateGroup } from '../kit/form-controls';

/** Follows the date of a passport that the forms call the newest. */
@Component({
  selector: 'expired-passport',
  template: `
    @if (isExpired) {
      <p class="alert alert-info" role="status">This passport has expired. Is there a newer one?</p>
    }
  `,
})
export class ExpiredPassportComponent {
  readonly expiration = input.required<DateGroup>();

  get isExpired(): boolean {
    const date = calendarDateFromFormValue(this.expiration().value);
    return !!date && isPast(date);
  }
}
