import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { faultOf, textRules } from '../text-rules';
import { fromText, TextAnswer } from './text-answer';

export class AlienNumber extends TextAnswer<'AlienNumber'> {
  constructor(value: string) {
    super('AlienNumber', value);
  }

  static extract(raw: unknown): AlienNumber | null {
    return fromText(AlienNumber, raw);
  }

  override get isValid(): boolean {
    return /^(A-)?[0-9]{1,9}$/.test(this.value);
  }

  get digits(): string[] | null {
    return this.isValid ? [...this.withoutPrefix] : null;
  }

  formatWithDecorator(): string {
    return this.isValid ? 'A-' + this.withoutPrefix : 'A-ERROR';
  }

  override get fault(): string | null {
    return faultOf(textRules.alienNumber, this.withoutPrefix);
  }

  override summaryContent(): string {
    return this.formatWithDecorator();
  }

  private get withoutPrefix(): string {
    return this.value.replace(/^A-/, '');
  }
}

export type LeafyAlienNumber = Leafy<AlienNumber>;
export const LeafyAlienNumber = leafyVariant('LeafyAlienNumber', AlienNumber);

export function isLeafyAlienNumber(value: AnswerValue | null): value is LeafyAlienNumber {
  return value?.__type__ === 'LeafyAlienNumber';
}

/** The number of a USCIS online account. */
export class USCISNumber extends TextAnswer<'USCISNumber'> {
  constructor(value: string) {
    super('USCISNumber', value);
  }

  static extract(raw: unknown): USCISNumber | null {
    return fromText(USCISNumber, raw);
  }

  override get isValid(): boolean {
    return /^\w{1,12}$/.test(this.value);
  }

  override get fault(): string | null {
    return faultOf(textRules.accountNumber, this.value);
  }

  get digits(): string[] | null {
    return this.isValid ? [...this.value] : null;
  }
}

export type LeafyUSCISNumber = Leafy<USCISNumber>;
export const LeafyUSCISNumber = leafyVariant('LeafyUSCISNumber', USCISNumber);

/** The number of a student or exchange visitor. */
export class SEVISNumber extends TextAnswer<'SEVISNumber'> {
  constructor(value: string) {
    super('SEVISNumber', value);
  }

  static extract(raw: unknown): SEVISNumber | null {
    return fromText(SEVISNumber, raw);
  }

  override get isValid(): boolean {
    return this.value !== '' && /^([Nn]-)?[0-9]{0,11}$/.test(this.value);
  }

  override get fault(): string | null {
    return faultOf(textRules.sevisNumber, textRules.sevisNumber.read(this.value));
  }

  formatWithDecorator(): string {
    return 'N' + this.value;
  }

  override summaryContent(): string {
    return this.formatWithDecorator();
  }
}

export type LeafySEVISNumber = Leafy<SEVISNumber>;
export const LeafySEVISNumber = leafyVariant('LeafySEVISNumber', SEVISNumber);

/** The admission number of an arrival record. */
export class I94Number extends TextAnswer<'I94Number'> {
  constructor(value: string) {
    super('I94Number', value);
  }

  static extract(raw: unknown): I94Number | null {
    return fromText(I94Number, raw);
  }

  override get isValid(): boolean {
    return /^.{1,13}$/.test(this.value);
  }

  override get fault(): string | null {
    return faultOf(textRules.i94Number, textRules.i94Number.read(this.withoutPrefix));
  }

  get digits(): string[] | null {
    return this.isValid ? [...this.withoutPrefix] : null;
  }

  private get withoutPrefix(): string {
    return this.value.replace(/^I-/, '');
  }
}

export type LeafyI94Number = Leafy<I94Number>;
export const LeafyI94Number = leafyVariant('LeafyI94Number', I94Number);
