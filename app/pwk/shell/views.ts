import type { Type } from '@angular/core';

/** Each loader's module exports the component under the name of its entry. */
function lazily<Table extends { [Name in keyof Table]: () => Promise<Record<Name, Type<unknown>>> }>(
  table: Table,
): Partial<Record<string, () => Promise<Record<string, Type<unknown>>>>> {
  return table;
}

/** Where the component of each route lives. A page without an entry is shown by the placeholder. */
export const views = lazily({
  DebugPageComponent: () => import('./debug-page'),
  ScreeningComponent: () => import('../onboarding/screening'),
  ProcessOverviewComponent: () => import('../onboarding/process-overview'),
  CreateAccountComponent: () => import('../onboarding/create-account'),
  Step1IntroComponent: () => import('../cards/applicant/step-1-intro'),
  LegalNameComponent: () => import('../cards/applicant/legal-name'),
  OtherNamesComponent: () => import('../cards/applicant/other-names'),
  NativeNameComponent: () => import('../cards/applicant/native-name'),
  BasicInfoComponent: () => import('../cards/applicant/basic-info'),
  BiographicInfoComponent: () => import('../cards/applicant/biographic-info'),
  Part2IntroComponent: () => import('../cards/applicant/part-intros'),
  LastEntryComponent: () => import('../cards/applicant/last-entry'),
  I94NumberComponent: () => import('../cards/applicant/i94-number'),
  JVisaComponent: () => import('../cards/applicant/j-visa'),
  PrevGreenCardAppComponent: () => import('../cards/applicant/prev-green-card-app'),
  BarsToAdjustmentComponent: () => import('../cards/applicant/bars-to-adjustment'),
  Part3IntroComponent: () => import('../cards/applicant/part-intros'),
  Part4IntroComponent: () => import('../cards/applicant/part-intros'),
  RetirementComponent: () => import('../cards/applicant/retirement'),
  Part5IntroComponent: () => import('../cards/applicant/part-intros'),
  MailingAddressComponent: () => import('../cards/applicant/mailing-address'),
  ResidentialAddressComponent: () => import('../cards/applicant/residential-address'),
  CurrentAddressOutsideUsComponent: () => import('../cards/applicant/current-address-outside-us'),
  IntendedUsAddressComponent: () => import('../cards/applicant/intended-us-address'),
  FiveYearAddressComponent: () => import('../cards/applicant/five-year-address'),
  AddressAbroadComponent: () => import('../cards/applicant/address-abroad'),
  ENotificationComponent: () => import('../cards/applicant/e-notification'),
  FilingFeePaymentComponent: () => import('../cards/applicant/filing-fee-payment'),
  SponsorStep2IntroComponent: () => import('../cards/sponsor/step-2-intro'),
  SponsorLegalNameComponent: () => import('../cards/sponsor/legal-name'),
  SponsorOtherNamesComponent: () => import('../cards/sponsor/other-names'),
  SponsorBasicInfoComponent: () => import('../cards/sponsor/basic-info'),
  SponsorBiographicInfoComponent: () => import('../cards/sponsor/biographic-info'),
  SponsorPart5IntroComponent: () => import('../cards/sponsor/part-intros'),
  SponsorMailingAddressComponent: () => import('../cards/sponsor/mailing-address'),
  SponsorResidentialAddressComponent: () => import('../cards/sponsor/residential-address'),
  SponsorCountryOfDomicileComponent: () => import('../cards/sponsor/country-of-domicile'),
  AddressTogetherComponent: () => import('../cards/sponsor/address-together'),
  SponsorFiveYearAddressComponent: () => import('../cards/sponsor/five-year-address'),
  SponsorPart6IntroComponent: () => import('../cards/sponsor/part-intros'),
  SponsorPart2IntroComponent: () => import('../cards/sponsor/part-intros'),
  UsCitizenshipComponent: () => import('../cards/sponsor/us-citizenship'),
  GreenCardAppComponent: () => import('../cards/sponsor/green-card-app'),
  PrevPetitionComponent: () => import('../cards/sponsor/prev-petition'),
  SeparateRelativePetitionComponent: () => import('../cards/sponsor/separate-relative-petition'),
  SponsorENotificationComponent: () => import('../cards/sponsor/e-notification'),
  PrintFormsComponent: () => import('../print/print-forms'),
});
