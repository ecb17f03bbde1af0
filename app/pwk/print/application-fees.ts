import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { GuideBase } from '../cards/kit/guide-base';
import { GuidePageComponent } from '../cards/kit/guide-page';
import { PaymentCheckComponent } from './payment-check';

@Component({
  selector: 'app-application-fee',
  imports: [GuidePageComponent, PaymentCheckComponent, RouterLink],
  templateUrl: './application-fees.html',
})
export class ApplicationFeeComponent extends GuideBase {
  readonly componentName = 'ApplicationFeeComponent';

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
