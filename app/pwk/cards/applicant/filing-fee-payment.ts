import { Component } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import {
  makeAddressGroup,
  makeEmailControl,
  makeNameGroup,
  makeTextControl,
  makeYesNoGroup,
} from '../kit/form-controls';
import { readBy, readDigits, readExpiration } from '../kit/typed-numbers';
import { CreditCardNumberPattern, patternValidator, requiredValidator } from '../kit/validators';

const makeNumber = (pattern: RegExp, message: string, read = readDigits) =>
  readBy(read, new FormControl<string | null>(null, [requiredValidator(), patternValidator(pattern, message)]));
/** Stays as it is grouped on the card. */
const asTyped = (typed: string) => typed;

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
    ccNumber: makeNumber(CreditCardNumberPattern, 'Invalid credit card number', asTyped),
    ccExpiration: makeNumber(/^\d{2}\/\d{4}$/, 'Should be in the format "MM/YYYY"', readExpiration),
    ccCVV: makeNumber(/^\d{3,4}$/, 'Should be a three or four digit number'),
    achIsBusinessAccount: makeYesNoGroup(),
    achHolderName: makeNameGroup(),
    achHolderBusinessName: makeTextControl(),
    achBankName: makeTextControl(),
    achBankAccountType: makeTextControl(),
    achRoutingNumber: makeNumber(/^\d{9}$/, 'Should be a 9 digit number'),
    achAccountNumber: makeNumber(/^\d+$/, 'Should be a number'),
  });

  readonly methods = [
    { value: 'CreditCard', text: 'Credit Card' },
    { value: 'ACH', text: 'ACH Electronic Funds Transfer' },
  ];
  readonly cardTypes = ['Visa', 'MasterCard', { value: 'AmericanExpress', text: 'American Express' }, 'Discover'];
  readonly accountTypes = ['Checking', 'Savings'];
}
