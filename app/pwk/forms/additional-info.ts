import type { AdditionalInfoRecord } from '../../common/print-messages';
import { AnswerValue, isLeafyNull } from '../model/answer-value';
import { isLeafyAddress } from '../model/values/address';
import { isLeafyAlienNumber } from '../model/values/agency-numbers';

/** Stands where the answer itself finds no room. */
export const seeAdditionalInfo = 'See Additional Information';
export const seeAttachedPage = 'Please see attached page';

/** An answer that is written on the additional-information pages of its form. */
export class AdditionalInfoEntry implements AdditionalInfoRecord {
  readonly text: string[];
  readonly concat: string;

  constructor(
    readonly formName: string,
    text: string | readonly string[],
    readonly pageNumber: number,
    readonly partNumber: string,
    readonly itemNumber: string,
  ) {
    this.text = [text].flat().flatMap((part) => part.split(/\n|<br\/?>/).map((line) => line.trim()));
    this.concat = this.text.join('\n');
  }

  /** The number of characters. */
  get length(): number {
    return this.text.join('').length;
  }

  /** A list in at most so many lines, if that can be: an address takes one, and short answers share theirs. */
  inLines(count: number): string[] {
    const isAnswer = (line = '') => line.startsWith('- ');
    if (!this.text.some(isAnswer)) return this.text;
    const lines: string[] = [];
    for (const line of this.text) lines.push(lines.length < 2 || isAnswer(line) ? line : `${lines.pop()}, ${line}`);
    while (lines.length > count) {
      const pairs = lines.flatMap((line, index) => {
        const next = lines[index + 1];
        return isAnswer(line) && isAnswer(next) ? [{ index, both: `${line}, ${next!.slice(2)}` }] : [];
      });
      const [shortest] = pairs.sort((one, other) => one.both.length - other.both.length);
      if (!shortest) break;
      lines.splice(shortest.index, 2, shortest.both);
    }
    return lines;
  }

  get header(): string {
    return `Page ${this.pageNumber} Part ${this.partNumber} Item ${this.itemNumber}`;
  }

  format(): string {
    return this.text.join(' ');
  }

  asObject() {
    const { formName, text, pageNumber, partNumber, itemNumber } = this;
    return { formName, text, pageNumber, partNumber, itemNumber };
  }
}

export type AdditionalInfoValue = AnswerValue | string | number | null | undefined;

/** Composes such a text: a tag for templates, which writes out answers and puts N/A for missing ones. */
export function formatAdditionalInfo(pieces: readonly string[], ...values: readonly AdditionalInfoValue[]): string {
  return pieces.map((piece, index) => (index ? textOf(values[index - 1]) : '') + piece).join('');
}

function textOf(value: AdditionalInfoValue): string {
  if (value === null || value === undefined || value === '') return 'N/A';
  if (!(value instanceof AnswerValue)) return String(value);
  if (isLeafyNull(value)) return 'N/A';
  if (isLeafyAlienNumber(value)) return value.formatWithDecorator();
  return isLeafyAddress(value) ? value.formatPlain() : value.format();
}
