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
