import { Component, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import type { CardName } from '../model/card-model-registry';
import { SessionService } from '../store/session-service';

const alien = '{{ss.alien.firstName}}';
const sponsor = '{{ss.sponsor.firstName}}';

interface Subject {
  readonly card: CardName;
  readonly words: string;
}

const onAffidavit: readonly Subject[] = [
  { card: 'SponsorResidentialAddressComponent', words: `${sponsor}'s home` },
  { card: 'SponsorFiveYearEmploymentComponent', words: `${sponsor}'s job` },
  { card: 'HouseholdSizeComponent', words: `${sponsor}'s household` },
  { card: 'IncomeTestComponent', words: `${sponsor}'s income, and the minimum of this year` },
  { card: 'TaxReturnsComponent', words: `${sponsor}'s tax returns, and the year of the newest` },
];
const onAdjustment: readonly Subject[] = [
  { card: 'LastEntryComponent', words: `${alien}'s passport, immigration status and Form I-94` },
  { card: 'ResidentialAddressComponent', words: `${alien}'s home` },
  { card: 'FiveYearEmploymentComponent', words: `${alien}'s job` },
  ...onAffidavit,
  { card: 'FilingFeePaymentComponent', words: 'The card or bank account that pays the fees' },
];

/** The answers that change in the year or more between the two submissions. What has surely aged stands first. */
@Component({
  selector: 'look-again',
  imports: [RouterLink],
  template: `
    <ul>
      @for (answer of aged; track $index) {
        <li>
          <i class="fa-solid fa-triangle-exclamation" aria-hidden="true"></i>&nbsp;<a
            [routerLink]="urlOf(answer)"
            [queryParams]="wayBack"
            ><b>{{ answer.words }}</b></a
          >
        </li>
      }
      @for (subject of others; track subject.card) {
        <li>
          <a [routerLink]="urlOf(subject)" [queryParams]="wayBack">{{ ss.fillTemplate(subject.words) }}</a>
        </li>
      }
    </ul>
  `,
})
export class LookAgainComponent {
  readonly ss = inject(SessionService);
  readonly wayBack = { fromSubmission2: true };

  /** An applicant abroad files the affidavit alone. */
  readonly aged = this.ss.agedAnswers.filter(({ forms }) => this.ss.alienIsInUs || forms.includes('I-864'));
  readonly others = (this.ss.alienIsInUs ? onAdjustment : onAffidavit).filter(
    ({ card }) => this.ss.ws.isShown(card) && !this.aged.some((answer) => answer.card === card),
  );

  urlOf({ card }: Subject): string | undefined {
    return this.ss.ws.topLevel.lookupUrlByCardName(card);
  }
}
