import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { extractBoolean } from '../raw-input';

export class Race extends AnswerValue<'Race'> {
  constructor(
    readonly white: boolean,
    readonly asian: boolean,
    readonly black: boolean,
    readonly indian: boolean,
    readonly islander: boolean,
  ) {
    super('Race');
  }

  static extract(white: unknown, asian: unknown, black: unknown, indian: unknown, islander: unknown): Race | null {
    if (![white, asian, black, indian, islander].some(Boolean)) return null;
    return new Race(
      extractBoolean(white),
      extractBoolean(asian),
      extractBoolean(black),
      extractBoolean(indian),
      extractBoolean(islander),
    );
  }

  override get isValid(): boolean {
    return this.white || this.asian || this.black || this.indian || this.islander;
  }

  format(): string {
    return [
      this.asian && 'Asian',
      this.white && 'White',
      this.black && 'Black or African American',
      this.indian && 'American Indian or Alaska Native',
      this.islander && 'Native Hawaiian or Other Pacific Islander',
    ]
      .filter(Boolean)
      .join(', ');
  }
}

export type LeafyRace = Leafy<Race>;
export const LeafyRace = leafyVariant('LeafyRace', Race);
