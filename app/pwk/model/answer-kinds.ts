import { AnswerRows, Answers, ItemsKind, RowsSpec, Stored } from './answer-rows';
import { unreadable } from './answer-value';
import { extractUsStateCode, isNonEmptyString, isPlainObject, StoredRecord } from './raw-input';
import {
  makeArrayField,
  makeObjectField,
  makeRaceField,
  makeStringField,
  makeUsaStateField,
  SchemaField,
  SchemaFields,
} from './schema-field';
import { faultOf, type TextRule } from './text-rules';
import { Atom, extractUsaState } from './values/atom';
import { Count } from './values/count';
import { Height } from './values/height';
import { Place } from './values/place';
import { Race } from './values/race';
import { SocialSecurityNumber } from './values/social-security-number';
import { YesNo } from './values/yes-no';

// Kinds of answers that are not read from the value of one key by their type alone.

/** The code of a U.S. state; any other text reads as empty. */
export const usStateCode = {
  extract: (raw: unknown) => Atom.extract(extractUsStateCode(raw)),
  stored: makeStringField(),
};

export const usaState = { extract: extractUsaState, stored: makeUsaStateField() };

export const race = {
  extract: (raw: unknown) =>
    isPlainObject(raw) ? Race.extract(raw['white'], raw['asian'], raw['black'], raw['indian'], raw['islander']) : null,
  stored: makeRaceField(),
};

/** The forms must not say that there is none where something was typed. */
const nothingIn = (...typed: unknown[]) => (typed.some(isNonEmptyString) ? unreadable : null);

/** What its rule refuses counts for nothing. */
export const countOf = (rule: TextRule, singularUnit?: string, pluralUnit?: string) => ({
  extract: (raw: unknown) =>
    (faultOf(rule, String(raw).trim()) ? null : Count.extract(raw, singularUnit, pluralUnit)) ?? nothingIn(raw),
  stored: makeStringField(),
});

/** Read from the keys `ssnArea`, `ssnGroup` and `ssnSerial`. */
export const socialSecurityNumber = {
  extract: (_raw: unknown, { ssnArea, ssnGroup, ssnSerial }: StoredRecord) =>
    SocialSecurityNumber.extract(ssnArea, ssnGroup, ssnSerial) ?? nothingIn(ssnArea, ssnGroup, ssnSerial),
};

export const height = {
  extract: (raw: unknown) => Height.extract(raw) ?? (isPlainObject(raw) ? nothingIn(...Object.values(raw)) : null),
  stored: Height.stored,
};

/** A place put together from the texts stored under other keys. */
export const placeFrom = (keys: { country: string; state?: string; province?: string; city: string }) => ({
  extract: (_raw: unknown, stored: StoredRecord) => {
    const at = (key: string | undefined) => (key === undefined ? null : stored[key]);
    return Place.extract(at(keys.country), at(keys.state), at(keys.province), at(keys.city));
  },
  treeOnly: true as const,
});

interface StoredKind<Answer, Value> {
  extract(raw: unknown, stored: StoredRecord): Answer;
  readonly stored: SchemaField<Value>;
}

/** A list of answers of one kind, without its empty elements. */
export const listOf = <Answer, Value>(kind: StoredKind<Answer, Value>) => ({
  extract: (raw: unknown, stored: StoredRecord) =>
    (Array.isArray(raw) ? raw : [])
      .map((element: unknown) => kind.extract(element, stored))
      .filter((answer) => answer !== null) as NonNullable<Answer>[],
  stored: makeArrayField(kind.stored),
});

/** The same for a list that stores each answer in a record of its own, under `key`. */
export const listUnder = <Key extends string, Answer, Value>(key: Key, kind: StoredKind<Answer, Value>) =>
  listOf({
    extract: (raw: unknown, stored: StoredRecord) => kind.extract(isPlainObject(raw) ? raw[key] : null, stored),
    stored: makeObjectField({ [key]: kind.stored } as Record<Key, SchemaField<Value>>),
  });

/** A list of records, each with its own rows. Every stored element stays, however empty. */
export function itemsOf<Kinds>(spec: RowsSpec<Kinds, SchemaFields>): ItemsKind<Kinds> {
  const itemRows = new AnswerRows(spec);
  return {
    itemRows,
    extract: (raw) =>
      (Array.isArray(raw) ? raw : []).map((stored: unknown) => {
        const item = {};
        itemRows.read(stored, item);
        return item as Answers<Kinds>;
      }),
    stored: makeArrayField(makeObjectField(itemRows.schema)) as unknown as SchemaField<Stored<Kinds>[]>,
  };
}

/** An answer that is read only while the yes/no question `question` has this answer. */
export const readWhen = <Answer, Value>(
  question: string,
  answer: boolean,
  kind: StoredKind<Answer, Value>,
  otherwise: Answer,
) => ({
  extract: (raw: unknown, stored: StoredRecord) =>
    YesNo.extract(stored[question]).yesNo === answer ? kind.extract(raw, stored) : otherwise,
  stored: kind.stored,
});

/** An answer that summaries leave out. */
export const treeOnly = <Answer, Value>(kind: StoredKind<Answer, Value>) => ({
  extract: (raw: unknown, stored: StoredRecord) => kind.extract(raw, stored),
  stored: kind.stored,
  treeOnly: true as const,
});
