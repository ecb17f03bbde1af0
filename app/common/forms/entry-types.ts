/**
 * How an answer is written into its boxes. Each type fixes the number and kind of the boxes, in this order:
 * t is a text box, c a check box.
 */
export const EntryTypes = {
  TextEntry: /^t$/,
  EmailTextEntry: /^t$/,
  MultiLineEntry: /^t+$/,
  DateEntry: /^t$/,
  CountEntry: /^t$/,
  CountryEntry: /^t$/,
  CityEntry: /^t$/,
  CityStateEntry: /^tt$/,
  CityCountryEntry: /^tt$/,
  CityStateCountryEntry: /^ttt$/,
  CityStateProvinceCountryEntry: /^tttt$/,
  NameEntry: /^ttt$/,
  NameNoMiddleEntry: /^tt$/,
  AddressEntry: /^tccct{7}$/,
  USAddressEntryWithType: /^tccct{4}$/,
  ForeignAddressEntry: /^tccct{5}$/,
  HeightEntry: /^tt$/,
  WeightEntry: /^ttt$/,
  GenderEntry: /^cc$/,
  EthnicityEntry: /^cc$/,
  RaceEntry: /^c{5}$/,
  EyeColorEntry: /^c{9}$/,
  HairColorEntry: /^c{9}$/,
  CitizenshipSourceEntry: /^ccc$/,
  CheckBoxEntry: /^c$/,
  YesNoEntry: /^cc$/,
  YesNoUnknownEntry: /^ccc$/,
  YesNoNAEntry: /^ccc$/,
  SocialSecurityNumberEntry: /^t{9}$/,
  SocialSecurityNumberTextEntry: /^t$/,
  AlienNumberEntry: /^t{9}$/,
  AlienNumberTextEntry: /^t$/,
  USCISNumberEntry: /^t{12}$/,
  USCISReceiptNumberEntry: /^t+$/,
  I94NumberEntry: /^t+$/,
  SevisEntry: /^t$/,
  PhoneEntry1: /^t$/,
  PhoneEntry3: /^ttt$/,
  PhoneEntry10: /^t{10}$/,
} as const;

export type EntryType = keyof typeof EntryTypes;

/** These put one character into each box. */
export const writtenInMarks: readonly EntryType[] = [
  'AlienNumberEntry',
  'USCISNumberEntry',
  'SocialSecurityNumberEntry',
  'I94NumberEntry',
  'USCISReceiptNumberEntry',
  'WeightEntry',
];
