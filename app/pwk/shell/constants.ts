import type { FilingFeeRecord } from '../../common/print-messages';
import { environment } from './environment';

/** Whole dollars. */
export const FilingFees: FilingFeeRecord = { i130: 675, i485: 1440, i131: 630, i765: 260 };

export enum GenderCode {
  Male = 0,
  Female = 1,
}

export enum GaState {
  GA_NOT_INITIALIZED = 0,
  GA_INITIALIZING = 1,
  GA_READY = 2,
  GA_ERROR = 3,
}

const bridge = typeof window === 'undefined' ? undefined : window.desktopBridge;
export const DevChatId = bridge?.secret_dev_chatid_variable || environment.devChatId;

export function assignSubmissionNumber(
  isOnSub1: boolean | undefined,
  isOnSub2: boolean | undefined,
  citizenInUs: boolean,
): 1 | 2 {
  if (citizenInUs) return 1;
  if (isOnSub1 && !isOnSub2) return 1;
  if (isOnSub2 && !isOnSub1) return 2;
  throw new Error('cannot assign submission number');
}

/** The year before the current one, also before that year's returns are due. */
export function getLastTaxYear(): number {
  return new Date().getFullYear() - 1;
}

export function isBooleanMiscVar<E extends { t?: string }>(entry: E): entry is E & { t: 'boolean' } {
  return entry.t === 'boolean';
}

export function isNumberMiscVar<E extends { t?: string }>(entry: E): entry is E & { t: 'number' } {
  return entry.t === 'number';
}
