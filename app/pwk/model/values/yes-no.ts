import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { extractBoolean, isPlainObject } from '../raw-input';
import { makeBooleanField, makeStringField, makeYesNoField } from '../schema-field';

export class YesNo extends AnswerValue<'YesNo'> {
  static readonly stored = makeYesNoField();

  constructor(readonly yesNo: boolean | null) {
    super('YesNo');
  }

  static extract(raw: unknown): YesNo {
    const answer = isPlainObject(raw) ? raw['yesNo'] : null;
    return new YesNo(typeof answer === 'boolean' ? answer : null);
  }

  get value(): boolean | null {
    return this.yesNo;
  }

  get isTrue(): boolean {
    return this.yesNo === true;
  }

  get isFalse(): boolean {
    return this.yesNo === false;
  }

  get isAnswered(): boolean {
    return this.yesNo !== null;
  }

  get isUnanswered(): boolean {
    return this.yesNo === null;
  }

  format(): string {
    return this.isUnanswered ? 'Unknown' : this.isTrue ? 'Yes' : 'No';
  }

  override summaryContent(): boolean | null {
    return this.yesNo;
  }
}

export type LeafyYesNo = Leafy<YesNo>;
export const LeafyYesNo = leafyVariant('LeafyYesNo', YesNo);

function readThreeWay<Third extends string>(raw: unknown, third: Third): boolean | Third | null {
  if (raw === true || raw === 'true' || raw === 'yes') return true;
  if (raw === false || raw === 'false' || raw === 'no') return false;
  return typeof raw === 'string' && raw.toLowerCase() === third.toLowerCase() ? third : null;
}

/** A yes/no question with a third answer. */
abstract class ThreeWayAnswer<Type extends string, Third extends string> extends AnswerValue<Type> {
  static readonly stored = makeStringField();
  protected abstract get third(): Third;

  constructor(
    type: Type,
    readonly _value: boolean | Third | null,
  ) {
    super(type);
  }

  get value(): 'Yes' | 'No' | Third | null {
    return this._value === true ? 'Yes' : this._value === false ? 'No' : this._value;
  }

  get isTrue(): boolean {
    return this._value === true;
  }

  get isFalse(): boolean {
    return this._value === false;
  }

  get isAnswered(): boolean {
    return this._value !== null;
  }

  get isUnanswered(): boolean {
    return this._value === null;
  }

  format(): string {
    return this.value ?? this.third;
  }

  override summaryContent(): string | null {
    return this.value;
  }
}

export class YesNoOrNA extends ThreeWayAnswer<'YesNoOrNA', 'N/A'> {
  constructor(value: boolean | 'N/A' | null) {
    super('YesNoOrNA', value);
  }

  static extract(raw: unknown): YesNoOrNA {
    return new YesNoOrNA(readThreeWay(raw, 'N/A'));
  }

  protected get third() {
    return 'N/A' as const;
  }

  get isAnsweredAsNA(): boolean {
    return this._value === 'N/A';
  }
}

export type LeafyYesNoOrNA = Leafy<YesNoOrNA>;
export const LeafyYesNoOrNA = leafyVariant('LeafyYesNoOrNA', YesNoOrNA);

export class YesNoOrUnknown extends ThreeWayAnswer<'YesNoOrUnknown', 'Unknown'> {
  constructor(value: boolean | 'Unknown' | null) {
    super('YesNoOrUnknown', value);
  }

  static extract(raw: unknown): YesNoOrUnknown {
    return new YesNoOrUnknown(readThreeWay(raw, 'Unknown'));
  }

  protected get third() {
    return 'Unknown' as const;
  }

  get isAnsweredAsUnknown(): boolean {
    return this._value === 'Unknown';
  }
}

export type LeafyYesNoOrUnknown = Leafy<YesNoOrUnknown>;
export const LeafyYesNoOrUnknown = leafyVariant('LeafyYesNoOrUnknown', YesNoOrUnknown);

/** A check box. */
export class MyBoolean extends AnswerValue<'MyBoolean'> {
  static readonly stored = makeBooleanField();

  constructor(readonly value: boolean) {
    super('MyBoolean');
  }

  static extract(raw: unknown): MyBoolean {
    return new MyBoolean(extractBoolean(raw, console.warn));
  }

  get isTrue(): boolean {
    return this.value;
  }

  get isFalse(): boolean {
    return !this.value;
  }

  format(): string {
    return this.value ? 'True' : 'False';
  }

  override summaryContent(): boolean {
    return this.value;
  }
}

export type LeafyMyBoolean = Leafy<MyBoolean>;
export const LeafyMyBoolean = leafyVariant('LeafyMyBoolean', MyBoolean);
