import { AsyncPipe } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import type { FormListEntry } from '../store/form-lists';
import { SessionService } from '../store/session-service';
import { CompareAnswersComponent } from './compare-answers';
import { disagreementsOn, loadOpenPlaces } from './open-places-on';

/** Asks the couple to look again at answers that do not fit, before the forms are on paper. */
@Component({
  selector: 'answers-before-print',
  imports: [AsyncPipe, CompareAnswersComponent],
  template: `
    @let pairs = disagreementsOn(forms(), openPlaces | async);
    @if (pairs.length) {
      <div class="alert alert-info">
        <h2><i class="fa-solid fa-circle-info" aria-hidden="true"></i> Some of your answers may not fit together</h2>
        <p>
          Please compare them before you print. The forms stay empty where they disagree. Are both right? Then leave
          them: the next page tells you what to write by hand.
        </p>
        <ul>
          @for (pair of pairs; track $index) {
            <li><compare-answers [answers]="pair" from="fromPrinting" /></li>
          }
        </ul>
      </div>
    }
  `,
})
export class AnswersBeforePrintComponent {
  readonly forms = input.required<readonly FormListEntry[]>();
  readonly disagreementsOn = disagreementsOn;
  readonly openPlaces = loadOpenPlaces(inject(SessionService));
}
