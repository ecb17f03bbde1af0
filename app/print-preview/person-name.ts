import type { NameRecord } from '../common/print-messages';

export class PersonName {
  static get empty(): PersonName {
    return new PersonName({ first: null, middle: null, last: null });
  }

  readonly first?: string;
  readonly middle?: string;
  readonly last?: string;

  constructor({ first, middle, last }: NameRecord) {
    this.first = first || undefined;
    this.middle = middle || undefined;
    this.last = last || undefined;
  }

  // Some people have one name only.

  get withoutMiddle(): string | undefined {
    return joined(this.first, this.last);
  }

  get fullName(): string | undefined {
    return joined(this.first, this.middle, this.last);
  }
}

const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ') || undefined;
