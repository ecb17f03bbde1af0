import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import {
  AdmitOrParoleCode,
  BankAccountTypeCode,
  Codes,
  CreditCardTypeCode,
  DebtTypeCode,
  EthnicityCode,
  EyeColorCode,
  FilingFeePaymentMethodCode,
  HairColorCode,
  isMemberName,
  NoHealthInsuranceTypeCode,
} from '../enumerations';
import { makeStringField } from '../schema-field';

/** The base of a type that holds one member of an enumeration under the name `field`. */
function fixedChoice<Type extends string, Name extends string, Code extends number, Field extends string>(
  type: Type,
  codes: Codes<Name> & Readonly<Record<Name, Code>>,
  field: Field,
) {
  abstract class FixedChoice extends AnswerValue<Type> {
    static readonly stored = makeStringField();

    constructor(name: Name) {
      super(type);
      Object.assign(this, { [field]: codes[name] });
    }

    override get isValid(): boolean {
      return isMemberName(codes, this.name);
    }

    format(): string {
      return this.name;
    }

    protected get name(): Name {
      return codes[(this as unknown as Record<Field, Code>)[field]] as Name;
    }
  }
  return FixedChoice as unknown as Pick<typeof FixedChoice, 'stored'> &
    (new (name: Name) => FixedChoice & { readonly [Key in Field]: Code });
}

function choose<Value, Name extends string>(
  ChoiceType: new (name: Name) => Value,
  codes: Codes<Name>,
  raw: unknown,
): Value | null {
  return isMemberName(codes, raw) ? new ChoiceType(raw) : null;
}

export class Ethnicity extends fixedChoice('Ethnicity', EthnicityCode, 'ethnicity') {
  static extract(raw: unknown): Ethnicity | null {
    return choose(Ethnicity, EthnicityCode, raw);
  }
}

export type LeafyEthnicity = Leafy<Ethnicity>;
export const LeafyEthnicity = leafyVariant('LeafyEthnicity', Ethnicity);

export class EyeColor extends fixedChoice('EyeColor', EyeColorCode, 'color') {
  static extract(raw: unknown): EyeColor | null {
    return choose(EyeColor, EyeColorCode, raw);
  }
}

export type LeafyEyeColor = Leafy<EyeColor>;
export const LeafyEyeColor = leafyVariant('LeafyEyeColor', EyeColor);

export class HairColor extends fixedChoice('HairColor', HairColorCode, 'color') {
  static extract(raw: unknown): HairColor | null {
    return choose(HairColor, HairColorCode, raw);
  }
}

export type LeafyHairColor = Leafy<HairColor>;
export const LeafyHairColor = leafyVariant('LeafyHairColor', HairColor);

export class AdmitOrParole extends fixedChoice('AdmitOrParole', AdmitOrParoleCode, 'value') {
  static extract(raw: unknown): AdmitOrParole | null {
    return choose(AdmitOrParole, AdmitOrParoleCode, raw);
  }

  get wasAdmitted(): boolean {
    return this.value === AdmitOrParoleCode.admitted;
  }

  get wasParoled(): boolean {
    return this.value === AdmitOrParoleCode.paroled;
  }

  get wasOther(): boolean {
    return this.value === AdmitOrParoleCode.other;
  }

  override format(): string {
    return this.name.charAt(0).toUpperCase() + this.name.slice(1);
  }
}

export type LeafyAdmitOrParole = Leafy<AdmitOrParole>;
export const LeafyAdmitOrParole = leafyVariant('LeafyAdmitOrParole', AdmitOrParole);

export class DebtType extends fixedChoice('DebtType', DebtTypeCode, 'debtType') {
  static extract(raw: unknown): DebtType | null {
    return choose(DebtType, DebtTypeCode, raw);
  }
}

export type LeafyDebtType = Leafy<DebtType>;
export const LeafyDebtType = leafyVariant('LeafyDebtType', DebtType);

export class NoHealthInsuranceType extends fixedChoice(
  'NoHealthInsuranceType',
  NoHealthInsuranceTypeCode,
  'noHealthInsuranceType',
) {
  static extract(raw: unknown): NoHealthInsuranceType | null {
    return choose(NoHealthInsuranceType, NoHealthInsuranceTypeCode, raw);
  }

  get value(): NoHealthInsuranceTypeCode {
    return this.noHealthInsuranceType;
  }
}

export type LeafyNoHealthInsuranceType = Leafy<NoHealthInsuranceType>;
export const LeafyNoHealthInsuranceType = leafyVariant('LeafyNoHealthInsuranceType', NoHealthInsuranceType);

export class FilingFeePaymentMethod extends fixedChoice('FilingFeePaymentMethod', FilingFeePaymentMethodCode, 'value') {
  static extract(raw: unknown): FilingFeePaymentMethod | null {
    return choose(FilingFeePaymentMethod, FilingFeePaymentMethodCode, raw);
  }

  get isCC(): boolean {
    return this.value === FilingFeePaymentMethodCode.CreditCard;
  }

  get isACH(): boolean {
    return this.value === FilingFeePaymentMethodCode.ACH;
  }

  get isCheck(): boolean {
    return this.value === FilingFeePaymentMethodCode.PaperCheck;
  }

  override format(): string {
    return { CreditCard: 'Credit Card', ACH: 'ACH', PaperCheck: 'Check or Money Order' }[this.name];
  }

  /** Earlier versions offered it. */
  override get fault(): string | null {
    return this.isCheck ? 'USCIS no longer accepts checks' : null;
  }
}

export type LeafyFilingFeePaymentMethod = Leafy<FilingFeePaymentMethod>;
export const LeafyFilingFeePaymentMethod = leafyVariant('LeafyFilingFeePaymentMethod', FilingFeePaymentMethod);

export function isLeafyFilingFeePaymentMethod(value: AnswerValue | null): value is LeafyFilingFeePaymentMethod {
  return value?.__type__ === 'LeafyFilingFeePaymentMethod';
}

export class CreditCardType extends fixedChoice('CreditCardType', CreditCardTypeCode, 'value') {
  static extract(raw: unknown): CreditCardType | null {
    return choose(CreditCardType, CreditCardTypeCode, raw);
  }

  get isVisa(): boolean {
    return this.value === CreditCardTypeCode.Visa;
  }

  get isMasterCard(): boolean {
    return this.value === CreditCardTypeCode.MasterCard;
  }

  get isAmericanExpress(): boolean {
    return this.value === CreditCardTypeCode.AmericanExpress;
  }

  get isDiscover(): boolean {
    return this.value === CreditCardTypeCode.Discover;
  }

  override format(): string {
    return this.isAmericanExpress ? 'American Express' : this.name;
  }
}

export type LeafyCreditCardType = Leafy<CreditCardType>;
export const LeafyCreditCardType = leafyVariant('LeafyCreditCardType', CreditCardType);

export function isLeafyCreditCardType(value: AnswerValue | null): value is LeafyCreditCardType {
  return value?.__type__ === 'LeafyCreditCardType';
}

export class BankAccountType extends fixedChoice('BankAccountType', BankAccountTypeCode, 'value') {
  static extract(raw: unknown): BankAccountType | null {
    return choose(BankAccountType, BankAccountTypeCode, raw);
  }

  get isSavings(): boolean {
    return this.value === BankAccountTypeCode.Savings;
  }

  get isChecking(): boolean {
    return this.value === BankAccountTypeCode.Checking;
  }
}

export type LeafyBankAccountType = Leafy<BankAccountType>;
export const LeafyBankAccountType = leafyVariant('LeafyBankAccountType', BankAccountType);

export function isLeafyBankAccountType(value: AnswerValue | null): value is LeafyBankAccountType {
  return value?.__type__ === 'LeafyBankAccountType';
}
