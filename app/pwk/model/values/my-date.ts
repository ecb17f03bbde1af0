import { AnswerValue, isLeafyNull, Leaf, Leafy, leafyVariant } from '../answer-value';
import { CalendarDate, calendarDateFromFormValue, padTwoDigits } from '../calendar-date';
import { makeDateField } from '../schema-field';

export class MyDate extends AnswerValue<'MyDate'> implements CalendarDate {
  static readonly stored = makeDateField();

  constructor(
    readonly month: number,
    readonly day: number,
    readonly year: number,
  ) {
    super('MyDate');
  }

  static extract(raw: unknown): MyDate | null {
    const date = calendarDateFromFormValue(raw);
    return date && new MyDate(date.month, date.day, date.year);
  }

  /** Negative when a is earlier. */
  static Compare(a: CalendarDate, b: CalendarDate): number {
    return a.year - b.year || a.month - b.month || a.day - b.day;
  }

  /** Sorts empty leaves behind all dates. */
  static CompareNullable(a: Leaf<MyDate>, b: Leaf<MyDate>): number {
    if (isLeafyNull(a)) return isLeafyNull(b) ? 0 : 1;
    return isLeafyNull(b) ? -1 : MyDate.Compare(a, b);
  }

  format(): string {
    return `${padTwoDigits(this.month)}/${padTwoDigits(this.day)}/${this.year}`;
  }
}

export type LeafyMyDate = Leafy<MyDate>;
export const LeafyMyDate = leafyVariant('LeafyMyDate', MyDate);

export function isLeafyMyDate(value: AnswerValue | null): value is LeafyMyDate {
  return value?.__type__ === 'LeafyMyDate';
}
