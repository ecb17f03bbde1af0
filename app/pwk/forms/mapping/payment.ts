import { isLeafyNull, type AnswerValue, type Leaf } from '../../model/answer-value';
import type { FormBundle } from '../form-bundle';
import type { Datum, LandmarkMapper } from '../landmark-mapper';
import { type Cards, isForeign, isNo, isYes } from '../../facts/cards';
import { addRows, blank } from './rows';

/** The fees, and the card or account that pays them: the same for every form with a fee. */
export function mapPayment(mapper: LandmarkMapper, cards: Cards, { fees }: FormBundle): void {
  const payment = cards('FilingFeePayment');
  const method = payment.filingFeePaymentMethod;
  const byCard = (answer: Datum) => (!isLeafyNull(method) && method.isCC ? answer : blank);
  const byBank = (answer: Datum) => (!isLeafyNull(method) && method.isACH ? answer : blank);
  const isType = <Type extends AnswerValue>(answer: Leaf<Type>, fits: (type: Type) => boolean) =>
    !isLeafyNull(answer) && fits(answer);
  const { ccHolderAddress, ccType, achBankAccountType } = payment;

  addRows(mapper, {
    payment_authorized_amount_for_i130: fees.i130,
    payment_authorized_amount_for_i131: fees.i131,
    payment_authorized_amount_for_i485: fees.i485,
    payment_authorized_amount_for_i765: fees.i765,

    credit_card_account_holder_name: byCard(payment.ccHolderName),
    // The boxes take a U.S. address only.
    credit_card_billing_address: byCard(isForeign(ccHolderAddress) ? blank : ccHolderAddress),
    credit_card_holder_phone: byCard(payment.ccHolderPhone),
    credit_card_holder_email: byCard(payment.ccHolderEmail),
    credit_card_number: byCard(payment.ccNumber),
    credit_card_expiration_date: byCard(payment.ccExpiration),
    credit_card_cvv: byCard(payment.ccCVV),
    credit_card_is_visa: byCard(isType(ccType, (type) => type.isVisa)),
    credit_card_is_mastercard: byCard(isType(ccType, (type) => type.isMasterCard)),
    credit_card_is_american_express: byCard(isType(ccType, (type) => type.isAmericanExpress)),
    credit_card_is_discover: byCard(isType(ccType, (type) => type.isDiscover)),

    ach_is_business_account: byBank(isYes(payment.achIsBusinessAccount)),
    ach_is_personal_account: byBank(isNo(payment.achIsBusinessAccount)),
    ach_account_holder_name: byBank(payment.achHolderName),
    ach_account_business_name: byBank(payment.achHolderBusinessName),
    ach_is_checking_account: byBank(isType(achBankAccountType, (type) => type.isChecking)),
    ach_is_savings_account: byBank(isType(achBankAccountType, (type) => type.isSavings)),
    ach_routing_number: byBank(payment.achRoutingNumber),
    ach_account_number: byBank(payment.achAccountNumber),
    ach_bank_name: byBank(payment.achBankName),
  });
}
