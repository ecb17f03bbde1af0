import { isPlainObject } from '../model/raw-input';
import type { CardStash, Payload } from '../model/stored-card';
import { emptyCard } from './card-models';
import { newChatId } from './chat-id';
import { questionLists } from './question-lists';
import type { SaveRecord } from './save-record';
import { versionCompare } from './version';

/**
 * Carries over, in place, what an earlier version kept elsewhere or in other words. A new question needs no step: it is
 * open and empty.
 */
export function migrateSaveRecord(record: SaveRecord): SaveRecord {
  const { cardStash, miscVarStash } = record.stash;
  if (!cardStash || !miscVarStash) return record;
  const { version } = record as { version?: string | null };

  if (version == null || versionCompare(version, '1.18.33') === -1) forgetQuestionLists(cardStash);
  moveSsnQuestions(cardStash);
  joinUnfinishedHighSchool(cardStash['PublicCharge2022Component']?.payload);
  record.chatId ||= newChatId();
  return record;
}

/** They ask something else since. */
function forgetQuestionLists(cards: CardStash): void {
  for (const name of questionLists.map((list) => `QuestionList${list}Component`)) cards[name] = emptyCard(name);
}

/** From the work card to the basic one. */
function moveSsnQuestions(cards: CardStash): void {
  const [basicInfo, work] = [payloadOf(cards, 'BasicInfoComponent'), payloadOf(cards, 'WorkAuthComponent')];
  for (const key of ['yesNoNewSsnCard', 'yesNoConsent']) {
    if (!(key in basicInfo) && isPlainObject(work[key])) basicInfo[key] = { ...work[key] };
  }
}

/** Of a card that every version has saved: a file without it is damaged. */
function payloadOf(cards: CardStash, card: string): Payload {
  const payload = cards[card]?.payload;
  if (!payload) throw new Error(`the data file lacks the answers of ${card}`);
  return payload;
}

function joinUnfinishedHighSchool(publicCharge: Payload | null | undefined): void {
  if (!/_grade_(1_11|12_no_diploma)$/.test(String(publicCharge?.['education']))) return;
  publicCharge!['education'] = 'public_charge_education_less_than_high_school';
}
