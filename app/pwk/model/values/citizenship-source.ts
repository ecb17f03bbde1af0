import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { CitizenshipSourceCode, memberNames } from '../enumerations';
import { RadioButtonValues } from '../radio-button-values';
import { makeStringField } from '../schema-field';

const texts = RadioButtonValues.usCitizenship;

export class CitizenshipSource extends AnswerValue<'CitizenshipSource'> {
  static readonly stored = makeStringField();

  constructor(readonly citizenshipSource: CitizenshipSourceCode) {
    super('CitizenshipSource');
  }

  static extract(raw: unknown): CitizenshipSource | null {
    const name = memberNames(CitizenshipSourceCode).find((member) => texts[member] === raw);
    return name === undefined ? null : new CitizenshipSource(CitizenshipSourceCode[name]);
  }

  private get name() {
    return CitizenshipSourceCode[this.citizenshipSource] as keyof typeof CitizenshipSourceCode;
  }

  /** The text beside the chosen radio button. */
  get value(): string {
    return texts[this.name];
  }

  format(): string {
    return this.name;
  }

  override summaryContent(): string {
    return this.value;
  }
}

export type LeafyCitizenshipSource = Leafy<CitizenshipSource>;
export const LeafyCitizenshipSource = leafyVariant('LeafyCitizenshipSource', CitizenshipSource);
