import { isLeafyNull, Leaf, Leafy, AnswerValue } from './answer-value';
import { Answers, AnswerRows, CaseFlags, RowsSpec, Stored, Summary, Tree } from './answer-rows';
import { isPlainObject } from './raw-input';
import { emptyRecord, JsonSchema, RecordValue, recordSchema, SchemaFields } from './schema-field';
import { SummaryLeaf } from './summary-leaf';

/*
 * A card model is declared by its rows, one for each answer of the card:
 *
 *   export class RetirementModel extends cardModel({
 *     card: 'RetirementComponent',
 *     step: 1,
 *     part: 4,
 *     rows: {
 *       yesNoRetired: { type: YesNo },
 *       startDate: { type: MyDate, shown: (card) => card.yesNoRetired.isTrue },
 *     },
 *   }) {}
 *
 * From them come the typed answers (`model.startDate`), both views (`asTree().startDate`), the schema and the empty
 * card. `answer-kinds` has the types for lists, places and the like, `answer-rows` says what else a row may hold. What
 * only one card does is written in its class body, where `summarize` and `asTree` can be overridden too.
 */

/** The typed, read-only view of one card's stored answers. */
export abstract class CardModel implements CaseFlags {
  static readonly componentName: string;
  static readonly step: number;
  static readonly part: number;
  static readonly schema: SchemaFields;

  static get cardName(): string {
    return this.componentName;
  }

  static get jsonSchema(): JsonSchema {
    return { title: this.componentName, ...recordSchema(this.schema) };
  }

  static get emptyFormValue(): Record<string, unknown> {
    return emptyRecord(this.schema);
  }

  readonly componentName: string;

  constructor(
    readonly dirty: boolean,
    readonly sponsorIsCitizen: boolean | null,
    readonly alienIsInUs: boolean | null,
  ) {
    this.componentName = new.target.componentName;
  }

  abstract summarize(): object;
  abstract asTree(): object;

  get cardName(): string {
    return this.componentName;
  }

  /** The summary with every leaf as its text. */
  summarizeAsString(): SummaryTexts {
    return toTexts(this.summarize()) as SummaryTexts;
  }

  /** How many answers are still needed; a list counts once. */
  numValidationErrors(): number {
    const tree = this.asTree() as Readonly<Record<string, TreeEntry | undefined>>;
    let count = 0;
    for (const key of Object.keys(this)) {
      const fault = tree[key] && faultOf(tree[key]);
      if (!fault) continue;
      console.log(`${this.componentName} - ${key} ${fault}`);
      count += 1;
    }
    return count;
  }
}

export type SummaryTexts = { [key: string]: string | SummaryTexts | SummaryTexts[] };

function toTexts(entry: unknown): unknown {
  if (entry instanceof SummaryLeaf) return entry.toString();
  if (Array.isArray(entry)) return entry.map(toTexts);
  if (isPlainObject(entry)) {
    return Object.fromEntries(Object.entries(entry).map(([key, value]) => [key, toTexts(value)]));
  }
  console.log('NYA: dumpSummary error' + JSON.stringify(entry));
  return undefined;
}

type ItemTree = Readonly<Record<string, Leaf<AnswerValue>>>;
type TreeEntry = Leaf<AnswerValue> | Leafy<AnswerValue>[] | ItemTree[];

function faultOf(entry: TreeEntry): string | null {
  if (Array.isArray(entry)) {
    const leaves = entry.flatMap((element) => (element instanceof AnswerValue ? [element] : Object.values(element)));
    return leaves.some(faultOf) ? 'B - incomplete array : ' : null;
  }
  if (!entry.displayed || entry.optional || entry.isComplete) return null;
  return isLeafyNull(entry) ? 'A - displayed, required, null' : 'C - displayed, incompleted required';
}

interface CardSpec<Kinds, Extra extends SchemaFields, Name extends string> extends RowsSpec<Kinds, Extra> {
  /** The `componentName` of the card. */
  readonly card: Name;
  readonly step: number;
  readonly part: number;
}

/** The class of a card's model. A model that does not depend on the case ignores the two flags. */
export interface CardModelClass<Model = CardModel, Empty = object, Name = string> extends Omit<
  typeof CardModel,
  'prototype' | 'componentName' | 'emptyFormValue'
> {
  new (payload: unknown, dirty: boolean, sponsorIsCitizen?: boolean | null, alienIsInUs?: boolean | null): Model;
  readonly componentName: Name;
  readonly emptyFormValue: Empty;
}

export function cardModel<Name extends string, Kinds, Extra extends SchemaFields = Record<never, never>>(
  spec: CardSpec<Kinds, Extra, Name>,
) {
  const rows = new AnswerRows(spec as RowsSpec<Kinds, SchemaFields>);

  class Model extends CardModel {
    static override readonly componentName = spec.card;
    static override readonly step = spec.step;
    static override readonly part = spec.part;
    static override readonly schema = rows.schema;

    constructor(
      payload: unknown,
      dirty: boolean,
      sponsorIsCitizen: boolean | null = null,
      alienIsInUs: boolean | null = null,
    ) {
      super(dirty, sponsorIsCitizen, alienIsInUs);
      rows.read(payload, this);
    }

    summarize(): Summary<Kinds> {
      return rows.summarize(this as unknown as Answers<Kinds>, this);
    }

    asTree(): Tree<Kinds> {
      return rows.asTree(this as unknown as Answers<Kinds>, this);
    }
  }

  return Model as unknown as CardModelClass<Model & Answers<Kinds>, Stored<Kinds> & RecordValue<Extra>, Name>;
}
