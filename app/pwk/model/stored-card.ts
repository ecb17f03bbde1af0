/** A card's form value, as plain data. */
export type Payload = Record<string, unknown>;

export interface CardStashEntry {
  payload: Payload | null;
  /** The user has edited the card. */
  dirty: boolean;
}

export type CardStash = Record<string, CardStashEntry>;
