export type MiscVarEntry =
  | { t: 'boolean'; default: boolean | null; value: boolean | null }
  | { t: 'number'; default: number | null; value: number | null };

export function isBooleanMiscVar<E extends { t?: string }>(entry: E): entry is E & { t: 'boolean' } {
  return entry.t === 'boolean';
}

export function isNumberMiscVar<E extends { t?: string }>(entry: E): entry is E & { t: 'number' } {
  return entry.t === 'number';
}

const flag = (initial: boolean) => ({ t: 'boolean', default: initial }) as const;
const amount = (initial: number | null) => ({ t: 'number', default: initial }) as const;

/** The facts of a case that no single card holds, in the order of the data file. */
export const caseVariableTable = {
  householdSize: amount(null),
  eligibleBarsToAdjustment: flag(true),
  isBarsToAdjustmentEmpty: flag(true),
  eligibleIna245i: flag(true),
  eligible90DayRule: flag(true),
  eligibleInspection: flag(true),
  eligibleAdmission: flag(true),
  eligibleDiplomat: flag(true),
  eligibleSpecialStatus: flag(true),
  eligiblePrevPet: flag(true),
  eligibleJVisa: flag(true),
  eligibleProc: flag(true),
  eligibleProc131: flag(true),
  eligibleEmbassy: flag(true),
  eligibleTheQuestionList1: flag(true),
  eligibleTheQuestionList2: flag(true),
  eligibleTheQuestionList3: flag(true),
  eligibleTheQuestionList5: flag(true),
  eligibleTheQuestionList6: flag(true),
  eligibleTheQuestionList7: flag(true),
  eligibleSsnConsent: flag(true),
  eligibleTravelAuth: flag(true),
  eligibleTravelRefugee: flag(true),
  eligibleSponsorOverEighteen: flag(true),
  eligibleAlienOverEighteen: flag(true),
  eligibleUsDomicile: flag(true),
  eligibleI864Waiver: flag(true),
  eligibleIncome: flag(true),
  eligibleTaxReturns: flag(true),
  eligiblePrevGreenCardApp: flag(true),
  eligibleSubjectToPublicCharge: flag(true),
  eligibleNeverReceivedBenefits: flag(true),
  eligibleNeverBeenInstitutionalized: flag(true),
  hasUnaddressedReviewIssue: flag(false),
  hasNoUnaddressedNorIgnoredReviewIssue: flag(false),
  formsAreCorrect: flag(false),
  formsAreCorrectSubmission2: flag(false),
  farestClickedStep4PartId: amount(1),
  hasRunPwkCheck: flag(false),
  hasPrevForeignAddress: flag(false),
  hasPrevForeignJob: flag(false),
  hasPrevForeignEducation: flag(false),
  isTaxReturnsCardValid: flag(false),
  estimateDates: flag(true),
  alienIsInUs: flag(true),
  sponsorIsCitizen: flag(true),
  sponsorPhysicalAddressIsInUs: flag(true),
  displayReviewPopover: flag(false),
  userDismissedReviewPopover: flag(false),
  userDismissedPublicChargePopover: flag(false),
  specialStatusNullMeansNo: flag(false),
  eligibleCrewmanVisa: flag(true),
  eligibleCrewmanEnteredAs: flag(true),
  eligiblePreviouslyAppliedForGreenCard: flag(true),
  eligiblePreviouslyHeldGreenCard: flag(true),
};

type Table = typeof caseVariableTable;
export type CaseVariableName = keyof Table;
export type CaseVariables = {
  -readonly [Name in CaseVariableName]: Table[Name]['t'] extends 'number' ? number | null : boolean | null;
};

export function freshCaseVariables(): Record<string, MiscVarEntry> {
  return Object.fromEntries(
    Object.entries(caseVariableTable).map(([name, row]) => [name, { ...row, value: row.default } as MiscVarEntry]),
  );
}
