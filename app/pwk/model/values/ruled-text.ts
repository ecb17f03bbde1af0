import { leafyVariant } from '../answer-value';
import { extractString } from '../raw-input';
import { faultOf, type TextRule } from '../text-rules';
import { Atom } from './atom';

/** The kind of a text with a rule. */
export function textBy(rule: TextRule) {
  class RuledText extends Atom {
    static override extract(raw: unknown): Atom | null {
      const text = extractString(raw, console.error);
      return text ? new RuledText(rule.read(text)) : null;
    }

    override get isValid(): boolean {
      return this.fault === null;
    }

    override get fault(): string | null {
      return faultOf(rule, this.content);
    }
  }
  leafyVariant('LeafyAtom', RuledText);
  return RuledText;
}
