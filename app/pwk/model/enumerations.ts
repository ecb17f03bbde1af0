// Cards store the names of the members, so a name is part of the data file's format.

export enum AddressType {
  US,
  foreign,
  none,
}

export enum PlaceType {
  none,
  apt,
  ste,
  flr,
}

export enum EyeColorCode {
  Black,
  Blue,
  Brown,
  Gray,
  Green,
  Hazel,
  Maroon,
  Pink,
  'Unknown/Other',
}

export enum HairColorCode {
  Black,
  Blond,
  Bald,
  Brown,
  Gray,
  Red,
  Sandy,
  White,
  'Unknown/Other',
}

export enum EthnicityCode {
  'Hispanic or Latino',
  'Not Hispanic or Latino',
}

export enum AdmitOrParoleCode {
  admitted,
  paroled,
  other,
}

export enum CitizenshipSourceCode {
  birth,
  naturalization,
  parents,
}

export enum DebtTypeCode {
  Mortgage,
  CarLoan,
  CreditCardDebt,
  EducationRelatedLoans,
  TaxDebt,
  Lein,
  PersonalLoan,
  Other,
}

export enum NoHealthInsuranceTypeCode {
  Enrolled,
  WillEnroll,
  WillNotEnroll,
}

export enum FilingFeePaymentMethodCode {
  CreditCard,
  ACH,
  PaperCheck,
}

export enum CreditCardTypeCode {
  Visa,
  MasterCard,
  AmericanExpress,
  Discover,
}

export enum BankAccountTypeCode {
  Savings,
  Checking,
}

/** An enumeration with number members: looks up name to number and number to name. */
export type Codes<Name extends string> = Readonly<Record<Name, number>> & { readonly [code: number]: string };

export function isMemberName<Name extends string>(codes: Codes<Name>, x: unknown): x is Name {
  return typeof x === 'string' && typeof (codes as Readonly<Record<string, unknown>>)[x] === 'number';
}

export function memberNames<Name extends string>(codes: Codes<Name>): Name[] {
  return Object.keys(codes).filter((key): key is Name => isMemberName(codes, key));
}
