import { AnswerValue } from '../answer-value';
import { extractString } from '../raw-input';
import { makeStringField } from '../schema-field';

/** A value that holds the text as the user typed it. */
export abstract class TextAnswer<Type extends string> extends AnswerValue<Type> {
  static readonly stored = makeStringField();

  constructor(
    type: Type,
    readonly value: string,
  ) {
    super(type);
  }

  format(): string {
    return this.value;
  }
}

export function fromText<Value>(TextType: new (text: string) => Value, raw: unknown): Value | null {
  const text = extractString(raw);
  return text ? new TextType(text) : null;
}
