import { leafyVariant } from '../answer-value';
import { isPlainObject, isNonEmptyString } from '../raw-input';
import { MyDate } from './my-date';

/** A text that was typed for a date but is none. */
class MistypedDate extends MyDate {
  constructor(readonly typed: string) {
    super(NaN, NaN, NaN);
  }

  override get isValid(): boolean {
    return false;
  }

  override get fault(): string {
    return 'The date should be in mm/dd/yyyy format.';
  }

  override format(): string {
    return this.typed;
  }
}
leafyVariant('LeafyMyDate', MistypedDate);

/** A date that may be missing: a mistyped one must not count as none. */
export const dateIfAny = {
  extract(raw: unknown): MyDate | null {
    const typed = isPlainObject(raw) ? raw['date'] : null;
    return MyDate.extract(raw) ?? (isNonEmptyString(typed) ? new MistypedDate(typed) : null);
  },
  stored: MyDate.stored,
};
