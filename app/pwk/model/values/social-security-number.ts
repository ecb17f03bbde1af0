import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { faultOf, textRules } from '../text-rules';

const isDigits = (raw: unknown, length: number): raw is string =>
  typeof raw === 'string' && raw.length === length && /^[0-9]+$/.test(raw);

export class SocialSecurityNumber extends AnswerValue<'SocialSecurityNumber'> {
  constructor(
    /** Area. */
    readonly x: string,
    /** Group. */
    readonly y: string,
    /** Serial. */
    readonly z: string,
  ) {
    super('SocialSecurityNumber');
  }

  static extract(area: unknown, group: unknown, serial: unknown): SocialSecurityNumber | null {
    return isDigits(area, 3) && isDigits(group, 2) && isDigits(serial, 4)
      ? new SocialSecurityNumber(area, group, serial)
      : null;
  }

  override get isValid(): boolean {
    return isDigits(this.x, 3) && isDigits(this.y, 2) && isDigits(this.z, 4);
  }

  override get fault(): string | null {
    return faultOf(textRules.socialSecurityNumber, this.x);
  }

  get digits(): string[] | null {
    return this.isValid ? [...this.x, ...this.y, ...this.z] : null;
  }

  format(): string {
    return [this.x, this.y, this.z].join('-');
  }
}

export type LeafySocialSecurityNumber = Leafy<SocialSecurityNumber>;
export const LeafySocialSecurityNumber = leafyVariant('LeafySocialSecurityNumber', SocialSecurityNumber);
