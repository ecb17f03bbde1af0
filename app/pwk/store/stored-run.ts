import type { ChecklistBundle, ChecklistService } from '../doc-checklist/checklist-service';
import { isPlainObject } from '../model/raw-input';
import { emptyCard } from './card-models';
import { loadAllSync } from './data-file-loader';
import { LoadLog } from './load-log';
import type { Page } from './page';
import type { SaveRecord } from './save-record';
import type { SessionService } from './session-service';

/** Fills the store from a data file, if it holds a saved run. Throws when the file cannot be read. */
export function loadRun(
  store: SessionService,
  path: string,
  encoded: boolean,
  page: Page,
): 'loaded' | 'no saved run' | 'not taken over' {
  const log = new LoadLog(store.es.logFile!, page);
  log.note(`starting load of ${path}`);
  try {
    const record = readRecord(path, encoded, log, page);
    if (record) return takeOver(store, record, path, log);
    log.note(`load of ${path} unsuccessful`);
    return 'no saved run';
  } finally {
    log.write();
  }
}

function readRecord(path: string, encoded: boolean, log: LoadLog, page: Page): SaveRecord | null {
  try {
    return loadAllSync(path, encoded, log, page);
  } catch (error) {
    log.note(`initial file load of ${path} failed ${error} `);
    throw error;
  }
}

function takeOver(store: SessionService, record: SaveRecord, path: string, log: LoadLog): 'loaded' | 'not taken over' {
  try {
    takeRecord(store, record, path, log);
    return 'loaded';
  } catch (error) {
    log.note(`loadAll exception: ${error}`);
    console.error('loadAll exception:', error);
    return 'not taken over';
  }
}

function takeRecord(store: SessionService, record: SaveRecord, path: string, log: LoadLog): void {
  store.api.a = record.a || null;
  store.api.c = record.c || null;
  store.api.ginitted = record.ginitted || false;
  store.takeChatId(record.chatId);

  const { cardStash, miscVarStash } = record.stash;
  if (!cardStash || !miscVarStash) {
    log.note(`load of ${path} succeeded, but missing card and variable data, aborting`);
    throw new Error('fromStorage : malformed save');
  }
  log.note('loading variable data');
  Object.assign(store.miscVarStash, miscVarStash);
  log.note('loading card data');
  Object.assign(store.cardStash, cardStash, { PwkSurveyComponent: emptyCard('PwkSurveyComponent') });

  store.ws.disabledURLs = record.disabled;
  store.lastIndex = record.lastIndex ?? undefined;
  store.registrationApplicantFirstName = record.registrationApplicantFirstName;
  store.registrationSponsorFirstName = record.registrationSponsorFirstName;
  store.registrationEmail = record.registrationEmail;
  store.agreeToTerms = record.agreeToTerms;
  store.subToNewsletter = record.subToNewsletter;

  log.note('updating current category');
  store.updateCurrentCategory();
  log.note('loading document checklist');
  store.cl.loadBundle(readableChecklist(record.documents, store.cl));
  log.note('re-updating category');
  store.updateCurrentCategory();
}

/** What cannot be read of a saved checklist stays as it is in a new run. */
function readableChecklist(saved: unknown, checklist: ChecklistService): ChecklistBundle {
  const readable = checklist.toBundle();
  if (!isPlainObject(saved)) return readable;
  const { userDefinedCards, builtInCardState, userDefinedCardState } = saved as Partial<ChecklistBundle>;
  if (Array.isArray(userDefinedCards)) readable.userDefinedCards = userDefinedCards.filter(isPlainObject);
  if (isPlainObject(builtInCardState)) readable.builtInCardState = builtInCardState;
  if (isPlainObject(userDefinedCardState)) readable.userDefinedCardState = userDefinedCardState;
  return readable;
}
