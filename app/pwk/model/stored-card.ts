import type { CalendarDate } from './calendar-date';

/** A card's form value, as plain data. */
export type Payload = Record<string, unknown>;

export interface CardStashEntry {
  payload: Payload | null;
  /** The user has edited the card. */
  dirty: boolean;
}

export type CardStash = Record<string, CardStashEntry>;

/** The day on which the couple last went on from each card. Earlier versions did not keep it. */
export type LastSeen = Record<string, CalendarDate>;
