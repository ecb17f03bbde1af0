import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { extractString, isPlainObject } from '../raw-input';
import { makeStringField } from '../schema-field';

/** Any text without a rule of its own. */
export class Atom extends AnswerValue<'Atom'> {
  static readonly stored = makeStringField();

  constructor(readonly content: string) {
    super('Atom');
  }

  static extract(raw: unknown): Atom | null {
    const text = extractString(raw, console.error);
    return text ? new Atom(text) : null;
  }

  get value(): string {
    return this.content;
  }

  format(): string {
    return this.content;
  }
}

export type LeafyAtom = Leafy<Atom>;
export const LeafyAtom = leafyVariant('LeafyAtom', Atom);

export function isAtomLike(value: AnswerValue | null): value is Atom {
  return value?.__type__ === 'Atom' || value?.__type__ === 'LeafyAtom';
}

/** Reads the record of the U.S. state dropdown; the code is taken as it stands. */
export function extractUsaState(raw: unknown): Atom | null {
  return isPlainObject(raw) ? Atom.extract(raw['usaState']) : null;
}
