import { agedAnswers, type AgedAnswer } from '../../facts/aged';
import { readCards } from '../../facts/cards';
import type { CaseRules } from '../case-rules';

/** What may not be true any more, as far as the couple is still asked. No member of the store: the start needs none. */
export const agedAnswersOf = (store: CaseRules): readonly AgedAnswer[] =>
  agedAnswers(readCards(store), store).filter(({ card }) => store.ws.isShown(card));
