import type { WorksheetService } from '../wizard/worksheet-service';
import type { Answers } from './answers';
import type { CaseVariableName } from './case-variables';

type Flag = Extract<CaseVariableName, `eligible${string}`>;

/** Where the couple gives the answers that the flags tell of. */
const flagsOfCards: Record<string, readonly Flag[]> = {
  BasicInfoComponent: ['eligibleAlienOverEighteen', 'eligibleSsnConsent'],
  LastEntryComponent: ['eligibleInspection', 'eligibleAdmission'],
  JVisaComponent: ['eligibleJVisa'],
  PrevGreenCardAppComponent: [
    'eligibleProc',
    'eligibleEmbassy',
    'eligibleDiplomat',
    'eligibleSpecialStatus',
    'eligibleCrewmanVisa',
    'eligibleCrewmanEnteredAs',
    'eligiblePreviouslyAppliedForGreenCard',
    'eligiblePreviouslyHeldGreenCard',
  ],
  BarsToAdjustmentComponent: ['eligibleBarsToAdjustment', 'eligibleIna245i'],
  PublicCharge2022Component: [
    'eligibleSubjectToPublicCharge',
    'eligibleNeverReceivedBenefits',
    'eligibleNeverBeenInstitutionalized',
  ],
  QuestionList1Component: ['eligibleTheQuestionList1'],
  QuestionList2Component: ['eligibleTheQuestionList2'],
  QuestionList3Component: ['eligibleTheQuestionList3'],
  QuestionList5Component: ['eligibleTheQuestionList5'],
  QuestionList6Component: ['eligibleTheQuestionList6'],
  QuestionList7Component: ['eligibleTheQuestionList7'],
  TravelAuthComponent: ['eligibleTravelAuth', 'eligibleTravelRefugee', 'eligibleProc131'],
  SponsorBasicInfoComponent: ['eligibleSponsorOverEighteen'],
  SponsorCountryOfDomicileComponent: ['eligibleUsDomicile'],
  I864WaiverComponent: ['eligibleI864Waiver'],
  IncomeTestComponent: ['eligibleIncome'],
  TaxReturnsComponent: ['eligibleTaxReturns'],
};

/** On their cards, these alone are asked of an applicant abroad. */
const askedAbroad = new Set<Flag>([
  'eligibleAlienOverEighteen',
  'eligibleProc',
  'eligibleSponsorOverEighteen',
  'eligibleUsDomicile',
  'eligibleI864Waiver',
  'eligibleIncome',
  'eligibleTaxReturns',
]);

/** The cards with an answer that takes the case beyond what the product covers, as far as the couple is still asked. */
export function uncoveredCards(answers: Answers, ws: WorksheetService): string[] {
  const isAsked = (flag: Flag) => answers.alienIsInUs || askedAbroad.has(flag);
  return Object.entries(flagsOfCards)
    .filter(([card, flags]) => ws.isShown(card) && flags.some((flag) => !answers[flag] && isAsked(flag)))
    .map(([card]) => card);
}
