import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { toNumberOrNull } from '../raw-input';

export class Count extends AnswerValue<'Count'> {
  constructor(
    readonly count: number,
    readonly singularUnit?: string,
    readonly pluralUnit?: string,
  ) {
    super('Count');
  }

  static extract(raw: unknown, singularUnit?: string, pluralUnit?: string): Count | null {
    const count = toNumberOrNull(raw);
    return count === null ? null : new Count(count, singularUnit, pluralUnit);
  }

  get value(): number {
    return this.count;
  }

  format(): string {
    return String(this.count);
  }

  formatWithUnits(): string {
    const { count, singularUnit, pluralUnit } = this;
    if (pluralUnit && count > 1) return `${count} ${pluralUnit}`;
    if (singularUnit) return `${count > 0 ? count : 0} ${singularUnit}`;
    return pluralUnit ? `0 ${pluralUnit}` : this.format();
  }

  override summaryContent(): string {
    return this.formatWithUnits();
  }

  /** Forms print their own units, so a leaf has none. */
  override makeLeafy(...flags: Parameters<AnswerValue['makeLeafy']>): Leafy<this> {
    return Object.assign(super.makeLeafy(...flags), { singularUnit: undefined, pluralUnit: undefined });
  }
}

export type LeafyCount = Leafy<Count>;
export const LeafyCount = leafyVariant('LeafyCount', Count as new (count: number) => Count);
