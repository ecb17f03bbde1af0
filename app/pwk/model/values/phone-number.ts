import { Leafy, leafyVariant } from '../answer-value';
import { fromText, TextAnswer } from './text-answer';

export class PhoneNumber extends TextAnswer<'PhoneNumber'> {
  constructor(value: string) {
    super('PhoneNumber', value);
  }

  static extract(raw: unknown): PhoneNumber | null {
    return fromText(PhoneNumber, raw);
  }

  get digits(): string[] {
    return this.value.match(/[0-9]/g) ?? [];
  }
}

export type LeafyPhoneNumber = Leafy<PhoneNumber>;
export const LeafyPhoneNumber = leafyVariant('LeafyPhoneNumber', PhoneNumber);
