import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { textRules } from '../../model/text-rules';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import {
  makeAddressGroup,
  makeControlBy,
  makeEmailControl,
  makeNameGroup,
  makeTextControl,
  makeYesNoGroup,
} from '../kit/form-controls';

@Component({ selector: 'app-filing-fee-comp', imports: [CardParts], templateUrl: './filing-fee-payment.html' })
export class FilingFeePaymentComponent extends CardBase {
  readonly componentName = 'FilingFeePaymentComponent';
  readonly sessionForm = new FormGroup({
    filingFeePaymentMethod: makeTextControl(),
    ccHolderName: makeNameGroup(),
    ccHolderAddress: makeAddressGroup('US'),
    ccHolderEmail: makeEmailControl(),
    ccHolderPhone: makeTextControl(),
    ccType: makeTextControl(),
    ccNumber: makeControlBy(textRules.cardNumber),
    ccExpiration: makeControlBy(textRules.cardExpiration),
    ccCVV: makeControlBy(textRules.cardCode),
    achIsBusinessAccount: makeYesNoGroup(),
    achHolderName: makeNameGroup(),
    achHolderBusinessName: makeTextControl(),
    achBankName: makeTextControl(),
    achBankAccountType: makeTextControl(),
    achRoutingNumber: makeControlBy(textRules.routingNumber),
    achAccountNumber: makeControlBy(textRules.bankAccountNumber),
  });

  readonly methods = [
    { value: 'CreditCard', text: 'Credit Card' },
    { value: 'ACH', text: 'ACH Electronic Funds Transfer' },
  ];
  readonly cardTypes = ['Visa', 'MasterCard', { value: 'AmericanExpress', text: 'American Express' }, 'Discover'];
  readonly accountTypes = ['Checking', 'Savings'];
}
