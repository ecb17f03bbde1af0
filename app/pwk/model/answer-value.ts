/** What a card knows of an answer besides the answer itself. */
export interface LeafFlags {
  /** The user has edited the card. */
  readonly dirty: boolean;
  /** The card shows the question under the current answers. */
  readonly displayed: boolean;
  readonly optional: boolean;
  /** The question belongs to the case; null while the case is not known. */
  readonly applicable: boolean | null;
}

/** A value with its four flags: `Leafy<Address>` is a `LeafyAddress`. */
export type Leafy<Value extends AnswerValue> = Value &
  LeafFlags & { readonly __type__: `Leafy${string}`; readonly isComplete: boolean };

export abstract class AnswerValue<Type extends string = string> {
  readonly __type__: Type | `Leafy${Type}`;
  /** Set on the prototype of every type by `leafyVariant`. */
  declare protected readonly leafy: { readonly prototype: object; readonly type: string };

  constructor(type: Type | `Leafy${Type}`) {
    this.__type__ = type;
  }

  abstract format(): string;

  get isValid(): boolean {
    return true;
  }

  /** What summaries say beside an answer that was typed but cannot stand as it is. */
  get fault(): string | null {
    return null;
  }

  /** What summaries show; `undefined` for a type that has no place in them. */
  summaryContent(): string | boolean | null | undefined {
    return this.format();
  }

  makeLeafy(dirty: boolean, displayed = true, optional = false, applicable: boolean | null = true): Leafy<this> {
    const { prototype, type } = this.leafy;
    return Object.assign(Object.create(prototype), this, { __type__: type, dirty, displayed, optional, applicable });
  }

  serialize(): string {
    return JSON.stringify(this);
  }
}

type LeafyConstructor<Data extends unknown[], Value extends AnswerValue> = new (
  ...dataAndFlags: [...Data, dirty: boolean, displayed: boolean, optional: boolean, applicable: boolean | null]
) => Leafy<Value>;

/** Makes the class of the leaves of a value type, which takes the type's own data and then the four flags. */
export function leafyVariant<Data extends unknown[], Value extends AnswerValue>(
  type: Value['__type__'] & `Leafy${string}`,
  ValueType: new (...data: Data) => Value,
): LeafyConstructor<Data, Value> {
  abstract class Leaf extends (ValueType as unknown as new (...data: unknown[]) => AnswerValue) {
    constructor(...args: unknown[]) {
      super(...args.slice(0, -4));
      const [dirty, displayed, optional, applicable] = args.slice(-4);
      Object.assign(this, { __type__: type, dirty, displayed, optional, applicable });
    }

    get isComplete(): boolean {
      const { displayed, optional } = this as unknown as LeafFlags;
      return !displayed || optional || this.isValid;
    }
  }
  Object.defineProperty(ValueType.prototype, 'leafy', { value: { prototype: Leaf.prototype, type } });
  return Leaf as unknown as LeafyConstructor<Data, Value>;
}

/** The leaf of a hidden or unanswered question; it leaves its place on a form blank. */
export class LeafyNull extends AnswerValue<'Null'> implements LeafFlags {
  declare readonly __type__: 'LeafyNull';
  readonly value = null;
  readonly isComplete = false;

  constructor(
    readonly dirty: boolean,
    readonly displayed: boolean,
    readonly optional: boolean,
    readonly applicable: boolean | null,
  ) {
    super('LeafyNull');
  }

  format(): string {
    return '';
  }

  override summaryContent(): null | undefined {
    return undefined;
  }

  override makeLeafy(): Leafy<this> {
    return this;
  }
}

/** What nobody has said. */
export const noAnswer = new LeafyNull(true, true, false, true);

class Unreadable extends LeafyNull {
  override get fault(): string {
    return 'Unreadable';
  }
  override summaryContent(): null {
    return null;
  }
}
/** Something was typed that says nothing: it counts for no answer, but the forms must not say that there is none. */
export const unreadable: LeafyNull = new Unreadable(true, true, false, true);

/** A leaf of a card's tree: the answer, or the empty leaf where it is hidden or missing. */
export type Leaf<Value extends AnswerValue> = Leafy<Value> | LeafyNull;

export function makeLeafyValue<Value extends AnswerValue>(
  value: Value | null | undefined,
  dirty: boolean,
  displayed = true,
  optional = false,
  options?: { readonly applicable?: boolean | null },
): Leaf<Value> {
  const applicable = options?.applicable === undefined ? true : options.applicable;
  return displayed && value
    ? value.makeLeafy(dirty, displayed, optional, applicable)
    : new LeafyNull(dirty, displayed, optional, applicable);
}

export function isLeafyNull(value: AnswerValue | null): value is LeafyNull {
  return value?.__type__ === 'LeafyNull';
}
