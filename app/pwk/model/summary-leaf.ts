import { AnswerValue } from './answer-value';
import { kindOfInput } from './raw-input';
import { Address } from './values/address';
import { Name } from './values/name';

export abstract class SummaryLeafBase {
  constructor(
    readonly hidden = false,
    readonly optional = false,
  ) {}

  get displayed(): boolean {
    return !this.hidden;
  }
}

/** One answer as the step summaries show it. */
export class SummaryLeaf extends SummaryLeafBase {
  constructor(
    readonly value: string | boolean | null,
    readonly dirty: boolean,
    hidden: boolean,
    optional: boolean,
    /** False while the answer is still needed. */
    readonly has_info: boolean,
    readonly applicable: boolean | null,
    /** Why the value that is there cannot stand. */
    readonly fault: string | null = null,
  ) {
    super(hidden, optional);
  }

  /** The same answer in other words. */
  withValue(value: string): SummaryLeaf {
    const { dirty, hidden, optional, has_info, applicable, fault } = this;
    return new SummaryLeaf(value, dirty, hidden, optional, has_info, applicable, fault);
  }

  override toString(): string {
    const flags = [
      this.dirty && 'dirty',
      this.displayed && 'displayed',
      this.hidden && 'hidden',
      this.optional && 'optional',
      this.has_info && 'has_info',
      this.applicable ? 'applicable' : 'N/A',
    ];
    return `${this.value} (${flags.filter(Boolean).join(', ')})`;
  }
}

export type NameSummary = Readonly<Record<'firstName' | 'middleName' | 'lastName', SummaryLeaf>>;
export type Summarizable = AnswerValue | string | number | boolean | null;

/** A name gives one leaf for each of its parts. */
export type SummaryOf<Value> = Value extends Name ? NameSummary : SummaryLeaf;

export function summarizeValue<Value extends Summarizable>(
  value: Value,
  dirty: boolean,
  displayed?: boolean,
  optional?: boolean,
  options?: { readonly applicable?: boolean | null },
): SummaryOf<Value>;
export function summarizeValue(
  value: Summarizable,
  dirty: boolean,
  displayed = true,
  optional = false,
  options?: { readonly applicable?: boolean | null },
): SummaryLeaf | NameSummary | undefined {
  if (value instanceof Name) {
    return {
      // Some people have one name only.
      firstName: summarizeValue(value.first, dirty, displayed, optional || !!value.last),
      middleName: summarizeValue(value.middle, dirty, displayed, true),
      lastName: summarizeValue(value.last, dirty, displayed, optional),
    };
  }
  const content = contentOf(value);
  if (content === undefined) {
    console.error('fell off end: ' + (value instanceof AnswerValue ? value.__type__ : kindOfInput(value)));
    return undefined;
  }
  // An empty answer is in order once the user has passed it by, but a yes/no question always wants its answer.
  const mayBeEmpty = !(value instanceof AnswerValue) || value instanceof Address;
  const fault = content !== null && value instanceof AnswerValue ? value.fault : null;
  const hasInfo = content !== null ? !fault : mayBeEmpty && optional && dirty;
  const applicable = options?.applicable === undefined ? true : options.applicable;
  return new SummaryLeaf(content, dirty, !displayed, optional, hasInfo, applicable, fault);
}

function contentOf(value: Summarizable): string | boolean | null | undefined {
  if (value === null || value === '') return null;
  if (value instanceof AnswerValue) return value.summaryContent();
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' || typeof value === 'boolean' ? value : undefined;
}
