import { Component, inject, input } from '@angular/core';
import type { FormControl } from '@angular/forms';
import { RadioButtonValues } from '../../model/radio-button-values';
import { SessionService } from '../../store/session-service';
import { CardParts } from '../kit/card-parts';
import type { TextControl } from '../kit/form-controls';

const { didnotfile, incometoolow, otherReasons } = RadioButtonValues.taxReturn;

/** The return of one year, or why there is none. Its content is asked of a year with a return. */
@Component({
  selector: 'tax-year',
  imports: [CardParts],
  templateUrl: './tax-year.html',
  styles: `
    .fields + .hint {
      margin: 8px 0 28px;
    }
  `,
})
export class TaxYearComponent {
  /** "Most recent", "2nd most recent" or "3rd most recent". */
  readonly which = input.required<string>();
  readonly hadNoReturn = input.required<FormControl<boolean | null>>();
  readonly taxYear = input.required<TextControl>();
  /** Stands below the fields, so that none of them moves while somebody types the year. */
  readonly yearHint = input('');
  readonly income = input.required<TextControl>();
  readonly reason = input.required<TextControl>();

  readonly ss = inject(SessionService);
  readonly didnotfile = didnotfile;

  get reasons() {
    const { firstName } = this.ss.sponsor;
    const notRequired = `${firstName} was not required to file a Federal income tax return under U.S. tax law`;
    return [
      { value: incometoolow, text: `${notRequired} because ${firstName}'s income was too low.` },
      { value: otherReasons, text: `${notRequired} for any other reason.` },
      {
        value: didnotfile,
        text: `${firstName} was required to file a Federal income tax return for this year but did not do so.`,
      },
    ];
  }

  get altMessage(): string {
    const { firstName } = this.ss.sponsor;
    return `If ${firstName} was required to file a Federal income tax return during any of the previous three tax years but did not do so, ${firstName} must file all late returns with the IRS. After ${firstName} has filed the late returns, uncheck the "did not file a Federal income tax return" box on this screen, and proceed with the application.`;
  }
}
