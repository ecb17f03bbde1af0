import { cardModel } from '../card-model';
import { makeAddressField } from '../schema-field';
import { email } from '../spouse-rows';
import { textRules } from '../text-rules';
import { Address } from '../values/address';
import { Atom } from '../values/atom';
import { BankAccountType, CreditCardType, FilingFeePaymentMethod } from '../values/fixed-choices';
import { Name } from '../values/name';
import { textBy } from '../values/ruled-text';
import { YesNo } from '../values/yes-no';

const cardNumber = textBy(textRules.cardNumber);
const cardExpiration = textBy(textRules.cardExpiration);
const cardCode = textBy(textRules.cardCode);
const routingNumber = textBy(textRules.routingNumber);
const bankAccountNumber = textBy(textRules.bankAccountNumber);

interface Payment {
  readonly filingFeePaymentMethod: FilingFeePaymentMethod | null;
}
const byCard = ({ filingFeePaymentMethod }: Payment) => filingFeePaymentMethod?.isCC ?? false;
const byBank = ({ filingFeePaymentMethod }: Payment) => filingFeePaymentMethod?.isACH ?? false;

export class FilingFeePaymentModel extends cardModel({
  card: 'FilingFeePaymentComponent',
  step: 1,
  part: 12,
  rows: {
    filingFeePaymentMethod: { type: FilingFeePaymentMethod },
    ccHolderName: { type: Name, shown: byCard },
    ccHolderAddress: { type: Address, stored: makeAddressField('US'), shown: byCard },
    ccHolderEmail: { type: email, shown: byCard },
    ccHolderPhone: { type: Atom, shown: byCard },
    ccType: { type: CreditCardType, shown: byCard },
    ccNumber: { type: cardNumber, shown: byCard },
    ccExpiration: { type: cardExpiration, shown: byCard },
    ccCVV: { type: cardCode, shown: byCard },
    achIsBusinessAccount: { type: YesNo, shown: byBank },
    achHolderName: { type: Name, shown: byBank },
    achHolderBusinessName: { type: Atom, shown: (card) => byBank(card) && card.achIsBusinessAccount.isTrue },
    achBankAccountType: { type: BankAccountType, shown: byBank },
    achRoutingNumber: { type: routingNumber, shown: byBank },
    achAccountNumber: { type: bankAccountNumber, shown: byBank },
    achBankName: { type: Atom, shown: byBank },
  },
}) {}
