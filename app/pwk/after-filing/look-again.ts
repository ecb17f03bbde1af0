import { Component, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import type { CardName } from '../model/card-model-registry';
import { SessionService } from '../store/session-service';

const alien = '{{ss.alien.firstName}}';
const sponsor = '{{ss.sponsor.firstName}}';

type Subject = readonly [name: string, card: CardName];

const onAffidavit: readonly Subject[] = [
  [`${sponsor}'s home`, 'SponsorResidentialAddressComponent'],
  [`${sponsor}'s job`, 'SponsorFiveYearEmploymentComponent'],
  [`${sponsor}'s household`, 'HouseholdSizeComponent'],
  [`${sponsor}'s income, and this year's minimum`, 'IncomeTestComponent'],
  [`${sponsor}'s tax returns: is there a newer one?`, 'TaxReturnsComponent'],
];
const onAdjustment: readonly Subject[] = [
  [`${alien}'s passport`, 'LastEntryComponent'],
  [`${alien}'s immigration status and Form I-94`, 'I94NumberComponent'],
  [`${alien}'s home`, 'ResidentialAddressComponent'],
  [`${alien}'s job`, 'FiveYearEmploymentComponent'],
  ...onAffidavit,
  ['The card or bank account that pays the fees', 'FilingFeePaymentComponent'],
];

/** The answers that change in the year or more between the two submissions. */
@Component({
  selector: 'look-again',
  imports: [RouterLink],
  template: `
    <h2>Look at these answers again</h2>
    <p>They may have changed since Submission 1:</p>
    <ul>
      @for (subject of subjects; track subject.url) {
        <li>
          <a [routerLink]="subject.url" [queryParams]="{ fromSubmission2: true }">{{ subject.name }}</a>
        </li>
      }
    </ul>
  `,
})
export class LookAgainComponent {
  private readonly ss = inject(SessionService);

  readonly subjects = (this.ss.alienIsInUs ? onAdjustment : onAffidavit)
    .filter(([, card]) => this.ss.ws.isShown(card))
    .map(([name, card]) => ({
      name: this.ss.fillTemplate(name),
      url: this.ss.ws.topLevel.lookupUrlByCardName(card),
    }));
}
