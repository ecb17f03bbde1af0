import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { extractString } from '../raw-input';

/** Where something happened, put together from separate answers; only forms receive it. */
export class Place extends AnswerValue<'Place'> {
  constructor(
    readonly country: string | null,
    readonly state: string | null,
    readonly province: string | null,
    readonly city: string | null,
  ) {
    super('Place');
  }

  static extract(country: unknown, state: unknown, province: unknown, city: unknown): Place | null {
    const place = new Place(extractString(country), extractString(state), extractString(province), extractString(city));
    return place.format() ? place : null;
  }

  format(): string {
    return [this.country, this.state, this.province, this.city].filter(Boolean).join(', ');
  }

  override summaryContent(): undefined {
    return undefined;
  }
}

export type LeafyPlace = Leafy<Place>;
export const LeafyPlace = leafyVariant('LeafyPlace', Place);
