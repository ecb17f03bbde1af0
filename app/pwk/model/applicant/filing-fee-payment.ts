import { cardModel } from '../card-model';
import { makeAddressField } from '../schema-field';
import { Address } from '../values/address';
import { Atom } from '../values/atom';
import { BankAccountType, CreditCardType, FilingFeePaymentMethod } from '../values/fixed-choices';
import { Name } from '../values/name';
import { YesNo } from '../values/yes-no';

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
    ccHolderEmail: { type: Atom, shown: byCard },
    ccHolderPhone: { type: Atom, shown: byCard },
    ccType: { type: CreditCardType, shown: byCard },
    ccNumber: { type: Atom, shown: byCard },
    ccExpiration: { type: Atom, shown: byCard },
    ccCVV: { type: Atom, shown: byCard },
    achIsBusinessAccount: { type: YesNo, shown: byBank },
    achHolderName: { type: Name, shown: byBank },
    achHolderBusinessName: { type: Atom, shown: (card) => byBank(card) && card.achIsBusinessAccount.isTrue },
    achBankAccountType: { type: BankAccountType, shown: byBank },
    achRoutingNumber: { type: Atom, shown: byBank },
    achAccountNumber: { type: Atom, shown: byBank },
    achBankName: { type: Atom, shown: byBank },
  },
}) {}
