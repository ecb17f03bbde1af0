import { cameWithoutAdmission } from '../model/applicant/immigration';
import { earlierStay } from '../facts/arrivals';
import { answerTo } from '../facts/said';
import { isStatus, type StatusKind } from '../model/status-kinds';
import { isUsPlace } from '../model/us-place';
import type { Atom } from '../model/values/atom';
import { YesNo } from '../model/values/yes-no';
import type { CaseFacts, Rule } from './case-facts';
import type { ChecklistItemSpec } from './checklist-rows';

// What the couple's answers tell about their papers. An open question rules nothing out.

/** Then there was no visa to show, no stamp and no Form I-94. */
export const cameUninspected: Rule = ({ LastEntryComponent }) => cameWithoutAdmission(LastEntryComponent);

export const wasNeverHereBefore: Rule = (ss) => answerTo(earlierStay, ss) === false;

/** Told of those who have had a single status. */
export const neverHeld =
  (...kinds: readonly StatusKind[]): Rule =>
  (ss) => {
    const { yesNoStatusChange, i94ImmigrationStatus } = ss.LastEntryComponent;
    if (!wasNeverHereBefore(ss) || !yesNoStatusChange.isFalse) return false;
    return cameUninspected(ss) || (!!i94ImmigrationStatus && !isStatus(i94ImmigrationStatus.content, ...kinds));
  };

type Question = (ss: CaseFacts) => YesNo;

export const applicantWasMarried: Question = (ss) => ss.PrevMarriageComponent.yesNoPrevMarriages;
export const sponsorWasMarried: Question = (ss) => ss.SponsorPrevMarriageComponent.yesNoPrevMarriages;

/** The answer of both spouses to the same question: Yes if one of them says so, No only if both do. */
export const ofEither =
  (...questions: readonly Question[]): Question =>
  (ss) => {
    const answers = questions.map((question) => question(ss));
    if (answers.some(({ isTrue }) => isTrue)) return new YesNo(true);
    return new YesNo(answers.every(({ isFalse }) => isFalse) ? false : null);
  };

/** Two rows for a paper that a Yes makes due. While the question is open, the couple may mark the paper N/A. */
export function dueAfterYes(question: Question, row: Omit<ChecklistItemSpec, 'applicable'>, openDisplay = row.display) {
  const generic: ChecklistItemSpec = {
    ...row,
    id: `${row.id}Generic`,
    requiredIfAvailable: true,
    display: openDisplay,
    applicable: (ss) => question(ss).isUnanswered,
  };
  return [generic, { ...row, required: true, applicable: (ss: CaseFacts) => question(ss).isTrue }];
}

/** The papers of Puerto Rico are in Spanish. */
const isInEnglish = (country: Atom | null, state: Atom | null) =>
  isUsPlace(country?.content ?? null) &&
  ![country, state].some((place) => /^(pr|puerto rico)$/i.test(place?.content.trim() ?? ''));

export const marriageCertificateIsInEnglish: Rule = ({ CurrentMarriageComponent: marriage }) =>
  isInEnglish(marriage.countryOfMarriage, marriage.stateOfMarriage);

/** Where the sponsor's earlier marriages ended is not asked. */
export function priorMarriagesEndedInEnglish(ss: CaseFacts): boolean {
  const { prevMarriages } = ss.PrevMarriageComponent;
  return (
    sponsorWasMarried(ss).isFalse &&
    prevMarriages.length > 0 &&
    prevMarriages.every((marriage) => isInEnglish(marriage.countryOfMarriageEnd, marriage.stateOfMarriageEnd))
  );
}
