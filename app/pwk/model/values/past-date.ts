import { leafyVariant } from '../answer-value';
import { isToCome } from '../calendar-date';
import { MyDate } from './my-date';

export const stillToCome = 'This day is still to come.';

class ComingDate extends MyDate {
  override get fault(): string {
    return stillToCome;
  }
}
leafyVariant('LeafyMyDate', ComingDate);

/** The day of something that the forms tell as done. */
export const pastDate = {
  extract(raw: unknown): MyDate | null {
    const date = MyDate.extract(raw);
    return date && isToCome(date) ? new ComingDate(date.month, date.day, date.year) : date;
  },
  stored: MyDate.stored,
};

export const endBeforeStart = 'The end comes before the start.';

class ReversedDate extends MyDate {
  override get fault(): string {
    return endBeforeStart;
  }
}
leafyVariant('LeafyMyDate', ReversedDate);

/** Of two days in the wrong order nobody can say which is right. */
export function inOrder([start, end]: readonly (MyDate | null)[]): (MyDate | null | undefined)[] {
  if (start?.fault !== null || end?.fault !== null || MyDate.Compare(start, end) <= 0) return [start, end];
  return [start, end].map(({ month, day, year }) => new ReversedDate(month, day, year));
}
