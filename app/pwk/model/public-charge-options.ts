import type { LandmarkName } from '../../common/forms/landmark-names';
import type { Atom } from './values/atom';

export interface PublicChargeOption {
  readonly label: string;
  /** Stored as the answer, and the box of the form that it ticks. */
  readonly value: Extract<LandmarkName, `public_charge_${string}`>;
}

export const PublicChargeIncomeOptions: readonly PublicChargeOption[] = [
  { label: '$0-27,000', value: 'public_charge_income_27000' },
  { label: '$27,001-52,000', value: 'public_charge_income_52000' },
  { label: '$52,001-85,000', value: 'public_charge_income_85000' },
  { label: '$85,001-141,000', value: 'public_charge_income_141000' },
  { label: 'Over $141,000', value: 'public_charge_income_over' },
];

export const PublicChargeAssetOptions: readonly PublicChargeOption[] = [
  { label: '$0-18,400', value: 'public_charge_assets_18400' },
  { label: '$18,401-136,000', value: 'public_charge_assets_136000' },
  { label: '$136,001-321,400', value: 'public_charge_assets_321400' },
  { label: '$321,401-707,100', value: 'public_charge_assets_707100' },
  { label: 'Over $707,100', value: 'public_charge_assets_over' },
];

export const PublicChargeLiabilityOptions: readonly PublicChargeOption[] = [
  { label: '$0', value: 'public_charge_liabilities_0' },
  { label: '$1-10,100', value: 'public_charge_liabilities_10100' },
  { label: '$10,101-57,700', value: 'public_charge_liabilities_57700' },
  { label: '$57,701-186,800', value: 'public_charge_liabilities_186800' },
  { label: 'Over $186,800', value: 'public_charge_liabilities_over' },
];

export const PublicChargeEducationOptions: readonly PublicChargeOption[] = [
  {
    label: 'Less than a high school diploma (Indicate the highest grade of school you have completed)',
    value: 'public_charge_education_less_than_high_school',
  },
  {
    label: 'High school diploma, GED, or alternative credential',
    value: 'public_charge_education_high_school',
  },
  {
    label: '1 or more years of college credit, no degree',
    value: 'public_charge_education_college_no_degree',
  },
  { label: "Associate's degree", value: 'public_charge_education_associates' },
  { label: "Bachelor's degree", value: 'public_charge_education_bachelors' },
  { label: "Master's degree", value: 'public_charge_education_masters' },
  { label: 'Professional degree (JD, MD, DMD, etc.)', value: 'public_charge_education_professional' },
  { label: 'Doctorate degree', value: 'public_charge_education_doctorate' },
];

export function publicChargeOptionLabel(options: readonly PublicChargeOption[], answer: Atom | null): string | null {
  return options.find((option) => option.value === answer?.value)?.label ?? null;
}
