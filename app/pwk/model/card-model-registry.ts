import {
  AlienChildrenModel,
  AlienFatherModel,
  AlienMotherModel,
  CurrentMarriageModel,
  PrevMarriageModel,
} from './applicant/family';
import {
  BasicInfoModel,
  BiographicInfoModel,
  LegalNameModel,
  NativeNameModel,
  OtherNamesModel,
} from './applicant/personal-information';
import type { CardModelClass } from './card-model';

// The order of the models is the order of the cards in a new data file.

export const ApplicantCardModels = [
  BasicInfoModel,
  BiographicInfoModel,
  LegalNameModel,
  NativeNameModel,
  OtherNamesModel,
  AlienChildrenModel,
  AlienFatherModel,
  AlienMotherModel,
  CurrentMarriageModel,
  PrevMarriageModel,
] as const;

export const SponsorCardModels = [] as const;

export const AfterFilingCardModels = [] as const;

export const AllCardModels: readonly CardModelClass[] = [
  ...ApplicantCardModels,
  ...SponsorCardModels,
  ...AfterFilingCardModels,
];

/** Card models by `componentName`. */
export const CardModelRegistry: Readonly<Partial<Record<string, CardModelClass>>> = Object.fromEntries(
  AllCardModels.map((model) => [model.componentName, model]),
);
