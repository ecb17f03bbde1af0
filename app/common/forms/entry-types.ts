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

const streetAndCity = ['Street Number and Name', 'Apt.', 'Ste.', 'Flr.', 'Number', 'City or Town'];
const decision = ['Yes', 'No'];

/** What is printed beside the boxes, in the order of the entry type. */
const boxNames: { readonly [Type in EntryType]?: readonly string[] } = {
  AddressEntry: [...streetAndCity, 'State', 'ZIP Code', 'Province', 'Postal Code', 'Country'],
  USAddressEntryWithType: [...streetAndCity, 'State', 'ZIP Code'],
  ForeignAddressEntry: [...streetAndCity, 'Province', 'Postal Code', 'Country'],
  CityStateEntry: ['City', 'State'],
  CityCountryEntry: ['City', 'Country'],
  CityStateCountryEntry: ['City', 'State', 'Country'],
  CityStateProvinceCountryEntry: ['City', 'State', 'Province', 'Country'],
  NameEntry: ['Family Name', 'Given Name', 'Middle Name'],
  NameNoMiddleEntry: ['Family Name', 'Given Name'],
  HeightEntry: ['Feet', 'Inches'],
  CitizenshipSourceEntry: ['Birth in the U.S.', 'Naturalization', 'Parents'],
  EthnicityEntry: ['Hispanic or Latino', 'Not Hispanic or Latino'],
  EyeColorEntry: ['Black', 'Blue', 'Brown', 'Gray', 'Green', 'Hazel', 'Maroon', 'Pink', 'Unknown/Other'],
  GenderEntry: ['Male', 'Female'],
  HairColorEntry: ['Bald', 'Black', 'Blond', 'Brown', 'Gray', 'Red', 'Sandy', 'White', 'Unknown/Other'],
  RaceEntry: ['White', 'Asian', 'Black', 'American Indian', 'Pacific Islander'],
  YesNoEntry: decision,
  YesNoNAEntry: [...decision, 'N/A'],
  YesNoUnknownEntry: [...decision, 'Unknown'],
};
export const boxNamesOf = (type: EntryType): readonly string[] => boxNames[type] ?? [];
export const isChoice = (type: EntryType): boolean => !EntryTypes[type].source.includes('t');

/** These put one character into each box. */
export const writtenInMarks: readonly EntryType[] = [
  'AlienNumberEntry',
  'USCISNumberEntry',
  'SocialSecurityNumberEntry',
  'I94NumberEntry',
  'USCISReceiptNumberEntry',
  'WeightEntry',
];
