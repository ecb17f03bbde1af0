import { I130ReceiptModel, PwkSurveyModel } from './after-filing';
import {
  AddressAbroadModel,
  CurrentAddressOutsideUsModel,
  FiveYearAddressModel,
  IntendedUsAddressModel,
  MailingAddressModel,
  OrganizationModel,
  ResidentialAddressModel,
} from './applicant/addresses-and-organizations';
import { ENotificationModel, TravelAuthModel, WorkAuthModel } from './applicant/authorizations-and-notices';
import {
  AlienChildrenModel,
  AlienFatherModel,
  AlienMotherModel,
  CurrentMarriageModel,
  PrevMarriageModel,
} from './applicant/family';
import { FilingFeePaymentModel } from './applicant/filing-fee-payment';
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
import { PublicCharge2022Model } from './applicant/public-charge';
import {
  QuestionList1Model,
  QuestionList2Model,
  QuestionList3Model,
  QuestionList4Model,
  QuestionList5Model,
  QuestionList6Model,
  QuestionList7Model,
} from './applicant/question-lists';
import {
  EmploymentAbroadModel,
  FiveYearEmploymentModel,
  FiveYearSchoolModel,
  RetirementModel,
  SchoolAbroadModel,
  UnemploymentModel,
} from './applicant/work-and-school';
import type { CardModelClass } from './card-model';
import {
  AddressTogetherModel,
  SponsorCountryOfDomicileModel,
  SponsorFiveYearAddressModel,
  SponsorMailingAddressModel,
  SponsorResidentialAddressModel,
} from './sponsor/addresses';
import {
  AdditionalEmploymentQuestionsModel,
  SponsorFatherModel,
  SponsorFiveYearEmploymentModel,
  SponsorMotherModel,
  SponsorPrevMarriageModel,
} from './sponsor/family-and-work';
import {
  HouseholdSizeModel,
  I864WaiverModel,
  IncomeTestModel,
  IncomeTestPrereqModel,
  SponsorENotificationModel,
  TaxReturnsModel,
} from './sponsor/financial-support-and-notices';
import {
  SponsorBasicInfoModel,
  SponsorBiographicInfoModel,
  SponsorLegalNameModel,
  SponsorNativeNameModel,
  SponsorOtherNamesModel,
} from './sponsor/personal-information';
import {
  GreenCardAppModel,
  PrevPetitionModel,
  SeparateRelativePetitionModel,
  UsCitizenshipModel,
} from './sponsor/status-and-petitions';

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
  QuestionList1Model,
  QuestionList2Model,
  QuestionList3Model,
  QuestionList4Model,
  QuestionList5Model,
  QuestionList6Model,
  QuestionList7Model,
  TravelAuthModel,
  WorkAuthModel,
  ENotificationModel,
  FilingFeePaymentModel,
  PublicCharge2022Model,
] as const;

export const SponsorCardModels = [
  SponsorBasicInfoModel,
  SponsorBiographicInfoModel,
  SponsorLegalNameModel,
  SponsorNativeNameModel,
  SponsorOtherNamesModel,
  GreenCardAppModel,
  PrevPetitionModel,
  UsCitizenshipModel,
  SeparateRelativePetitionModel,
  SponsorFatherModel,
  SponsorMotherModel,
  SponsorPrevMarriageModel,
  AdditionalEmploymentQuestionsModel,
  SponsorFiveYearEmploymentModel,
  AddressTogetherModel,
  SponsorFiveYearAddressModel,
  SponsorMailingAddressModel,
  SponsorResidentialAddressModel,
  SponsorCountryOfDomicileModel,
  HouseholdSizeModel,
  I864WaiverModel,
  TaxReturnsModel,
  IncomeTestModel,
  IncomeTestPrereqModel,
  SponsorENotificationModel,
] as const;

export const AfterFilingCardModels = [I130ReceiptModel, PwkSurveyModel] as const;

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
