import type { CardName, CardPayload } from '../card-model-registry';
import { applicantAnswers } from './applicant-answers';
import { requestAnswers } from './request-answers';
import { sponsorAnswers } from './sponsor-answers';

type Answers = { [Card in CardName]: CardPayload<Card> };
type FullCase = { [Card in CardName]: { payload: CardPayload<Card>; dirty: boolean } };

const answers: Answers = { ...applicantAnswers, ...requestAnswers, ...sponsorAnswers };

/**
 * The stored cards of a couple who have answered everything: the applicant is in the United States, the sponsor is a
 * citizen. `changes` replaces single answers: `fullCase({ RetirementComponent: { yesNoRetired: yes } })`.
 */
export function fullCase(changes: { [Card in CardName]?: Partial<CardPayload<Card>> } = {}): FullCase {
  const cards = Object.entries(structuredClone(answers)).map(([card, payload]) => [
    card,
    { payload: { ...payload, ...changes[card as CardName] }, dirty: true },
  ]);
  return Object.fromEntries(cards) as FullCase;
}
