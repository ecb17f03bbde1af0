import { CardModelRegistry, CardName, CardPayload } from '../card-model-registry';
import type { SummaryLeaf } from '../summary-leaf';
import { fullCase } from './full-case';

type Flags = Pick<SummaryLeaf, 'displayed' | 'applicable'>;
type View = Record<string, Flags | { firstName: Flags } | object[]>;

/** The keys of a view whose question is hidden, or does not belong to the case. */
export function keysWithout(flag: keyof Flags, view: object): string[] {
  return Object.entries(view as View).flatMap(([key, entry]) => {
    if (Array.isArray(entry)) return entry.length === 0 ? [key] : [];
    const leaf = 'firstName' in entry ? entry.firstName : entry;
    return leaf[flag] ? [] : [key];
  });
}

/** The model of a card of the full case. */
export function modelOf<Card extends CardName>(
  card: Card,
  changes: Partial<CardPayload<Card>>,
  { sponsorIsCitizen = true, alienIsInUs = true } = {},
) {
  const cards = fullCase({ [card]: changes });
  return new CardModelRegistry[card]!(cards[card].payload, true, sponsorIsCitizen, alienIsInUs);
}

/** A row for a table of tests: with these changes the card hides the answers `hidden`, and no others. */
export const hides = <Card extends CardName>(card: Card, changes: Partial<CardPayload<Card>>, ...hidden: string[]) =>
  [card, JSON.stringify(changes), hidden, modelOf(card, changes)] as const;
