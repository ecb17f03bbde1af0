import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { makeGenderField } from '../schema-field';

export class Gender extends AnswerValue<'Gender'> {
  static readonly stored = makeGenderField();
  static readonly Male = new Gender(true);
  static readonly Female = new Gender(false);

  constructor(readonly hasYChromosome: boolean) {
    super('Gender');
  }

  static extract(raw: unknown): Gender | null {
    if (raw === 'Male' || raw === 'male') return Gender.Male;
    return raw === 'Female' || raw === 'female' ? Gender.Female : null;
  }

  get isMale(): boolean {
    return this.hasYChromosome;
  }

  get isFemale(): boolean {
    return !this.hasYChromosome;
  }

  format(): string {
    return this.isMale ? 'Male' : 'Female';
  }
}

export type LeafyGender = Leafy<Gender>;
export const LeafyGender = leafyVariant('LeafyGender', Gender);
