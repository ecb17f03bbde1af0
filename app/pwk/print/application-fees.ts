import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { GuideBase } from '../cards/kit/guide-base';
import { GuidePageComponent } from '../cards/kit/guide-page';

@Component({
  selector: 'app-application-fee',
  imports: [GuidePageComponent, RouterLink],
  templateUrl: './application-fees.html',
})
export class ApplicationFeeComponent extends GuideBase {
  readonly componentName = 'ApplicationFeeComponent';

  /** The couple may have entered it years before the second submission. */
  get card(): { expiration: string; hasExpired: boolean } | null {
    const { ccExpiration } = this.ss.FilingFeePaymentComponent;
    const [, month, year] = /^(\d\d)\/(\d{4})$/.exec(ccExpiration?.value ?? '') ?? [];
    if (!this.ss.isPayingWithCC || !month) return null;
    return { expiration: `${month}/${year}`, hasExpired: new Date(Number(year), Number(month)) <= new Date() };
  }

  get paidForms() {
    const { i130, i485, i131, i765 } = this.ss.fees;
    return [
      ...(this.filing === 'citizenInUS' ? [{ name: 'I-130', fee: i130 }] : []),
      { name: 'I-485', fee: i485 },
      { name: 'I-131', fee: i131, isOptional: true },
      { name: 'I-765', fee: i765, isOptional: true },
    ];
  }
}
