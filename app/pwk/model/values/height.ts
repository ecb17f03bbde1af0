import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { isPlainObject, toNumberOrNull } from '../raw-input';
import { makeHeightField } from '../schema-field';
import { faultOf, textRules } from '../text-rules';

export class Height extends AnswerValue<'Height'> {
  static readonly stored = makeHeightField();
  readonly heightInch: number;

  constructor(
    readonly heightFoot: number,
    heightInch: number | null | undefined,
  ) {
    super('Height');
    this.heightInch = heightInch ?? 0;
  }

  static extract(raw: unknown): Height | null {
    if (!isPlainObject(raw) || !('heightInch' in raw)) return null;
    const heightFoot = toNumberOrNull(raw['heightFoot']);
    const heightInch = toNumberOrNull(raw['heightInch']);
    return heightFoot === null || heightInch === null ? null : new Height(heightFoot, heightInch);
  }

  override get isValid(): boolean {
    return this.heightFoot < 10 && this.heightInch >= 0 && this.heightInch < 12;
  }

  override get fault(): string | null {
    return faultOf(textRules.feet, `${this.heightFoot}`) ?? faultOf(textRules.inches, `${this.heightInch}`);
  }

  format(): string {
    return `${this.heightFoot}' ${this.heightInch}"`;
  }
}

export type LeafyHeight = Leafy<Height>;
export const LeafyHeight = leafyVariant('LeafyHeight', Height);
