import { Component } from '@angular/core';
import { readCards } from '../../facts/cards';
import { applicantHome, timeWithoutHome } from '../../facts/homes';
import { FiveYearAddressQuestions, makeFiveYearAddressForm } from '../blocks/five-year-address';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';

@Component({
  selector: 'app-five-year-address',
  imports: [CardParts, FiveYearAddressQuestions],
  template: `
    <card-frame [card]="this" heading="{{ person.firstName }}'s previous physical addresses for the last five years">
      <five-year-address
        [form]="sessionForm"
        [person]="person"
        [unknownTime]="unknownTime"
        itemTitle="Previous physical address"
      />
      <source-line forms="I-130A, I-485" />
    </card-frame>
  `,
})
export class FiveYearAddressComponent extends CardBase {
  readonly componentName = 'FiveYearAddressComponent';
  readonly sessionForm = makeFiveYearAddressForm();

  get unknownTime(): string | null {
    const cards = readCards(this.ss);
    return timeWithoutHome(applicantHome(cards, this.ss), cards('FiveYearAddress').prevAddresses);
  }
}
