import {
  AddressAbroadModel,
  CurrentAddressOutsideUsModel,
  FiveYearAddressModel,
  IntendedUsAddressModel,
  MailingAddressModel,
  OrganizationModel,
  ResidentialAddressModel,
} from './applicant/addresses-and-organizations';
import {
  AlienChildrenModel,
  AlienFatherModel,
  AlienMotherModel,
  CurrentMarriageModel,
  PrevMarriageModel,
} from './applicant/family';
import {
  BarsToAdjustmentModel,
  I94NumberModel,
  JVisaModel,
  LastEntryModel,
  PrevGreenCardAppModel,
} from './applicant/immigration';
import {
  BasicInfoModel,
  BiographicInfoModel,
  LegalNameModel,
  NativeNameModel,
  OtherNamesModel,
} from './applicant/personal-information';
import {
  EmploymentAbroadModel,
  FiveYearEmploymentModel,
  FiveYearSchoolModel,
  RetirementModel,
  SchoolAbroadModel,
  UnemploymentModel,
} from './applicant/work-and-school';
import type { CardModelClass } from './card-model';

// The order of the models is the order of the cards in a new data file.

export const ApplicantCardModels = [
  BasicInfoModel,
  BiographicInfoModel,
  LegalNameModel,
  NativeNameModel,
  OtherNamesModel,
  BarsToAdjustmentModel,
  I94NumberModel,
  LastEntryModel,
  PrevGreenCardAppModel,
  AlienChildrenModel,
  AlienFatherModel,
  AlienMotherModel,
  CurrentMarriageModel,
  PrevMarriageModel,
  EmploymentAbroadModel,
  FiveYearEmploymentModel,
  FiveYearSchoolModel,
  SchoolAbroadModel,
  RetirementModel,
  UnemploymentModel,
  AddressAbroadModel,
  CurrentAddressOutsideUsModel,
  FiveYearAddressModel,
  IntendedUsAddressModel,
  MailingAddressModel,
  ResidentialAddressModel,
  JVisaModel,
  OrganizationModel,
] as const;

export const SponsorCardModels = [] as const;

export const AfterFilingCardModels = [] as const;

export const AllCardModels: readonly CardModelClass[] = [
  ...ApplicantCardModels,
  ...SponsorCardModels,
  ...AfterFilingCardModels,
];

/** The class of each card's model, by `componentName`. */
export type CardModels = {
  [
    Model in (
      typeof ApplicantCardModels | typeof SponsorCardModels | typeof AfterFilingCardModels
    )[number] as Model['componentName']
  ]: Model;
};
export type CardName = keyof CardModels;
/** What a card stores. */
export type CardPayload<Card extends CardName> = CardModels[Card]['emptyFormValue'];

export const CardModelRegistry: Readonly<Partial<Record<string, CardModelClass>>> = Object.fromEntries(
  AllCardModels.map((model) => [model.componentName, model]),
);
