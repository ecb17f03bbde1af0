import type { FormBundle } from './form-bundle';
import { isNo, isYes, type LandmarkMapping, type MappedLandmark } from './landmark-mapper';
import { eligibilityQuestions } from './mapping/eligibility-questions';
import { mapBundleToLandmarks } from './mapping/map-bundle-to-landmarks';
import { emptyText } from './mapping/rows';

export interface PenPlace {
  readonly form: string;
  /** As printed on the form. */
  readonly place: string;
  readonly belongsThere: string;
}

interface OpenPlace extends PenPlace {
  /** The landmarks that leave the place to the pen: once they are Yes, or are kept empty. */
  readonly after?: readonly MappedLandmark[];
  readonly afterNo?: MappedLandmark;
}

/** Places that no card asks for. */
const places: readonly OpenPlace[] = [
  {
    form: 'I-130',
    place: 'Page 5, Part 4, Item 12',
    belongsThere: 'where the applicant will live in the United States. Write SAME if that is the address in Item 11',
    after: ['alien_intended_us_address'],
  },
  {
    form: 'I-130',
    place: 'Page 7, Part 4, Items 54-56',
    belongsThere: 'the kind of immigration proceedings, and where and when they took place',
    after: ['alien_ever_in_immigration_proceedings'],
  },
  {
    form: 'I-485',
    place: 'Page 5, Part 2, Item 1',
    belongsThere: 'whether this form is filed with the immigration court. Explain the proceedings in Part 14',
    after: ['alien_ever_in_immigration_proceedings'],
  },
  {
    form: 'I-485',
    place: 'Page 8, Part 4, Items 2-4',
    belongsThere: 'the embassy or consulate that was asked for an immigrant visa, its decision and the date',
    after: ['alien_ever_applied_for_immigrant_visa'],
  },
  {
    form: 'I-485',
    place: 'Pages 14-21, Part 9',
    belongsThere: 'every question without an answer. Explain each Yes in Part 14',
    after: eligibilityQuestions,
  },
  {
    form: 'I-485',
    place: 'Pages 18-19, Part 9, Item 56',
    belongsThere: 'a tick at the reason why the public charge ground of inadmissibility does not apply',
    afterNo: 'subject_to_public_charge',
  },
  {
    form: 'I-765',
    place: 'Page 3, Part 2, Item 25',
    belongsThere: 'the current immigration status',
    after: ['alien_current_immigration_status_i765'],
  },
  {
    form: 'I-131',
    place: 'Page 7, Part 4, Items 2.b-2.c',
    belongsThere: 'the date of the last Reentry Permit or Refugee Travel Document, and what became of it',
    after: ['alien_ever_issued_reentry_permit'],
  },
  {
    form: 'I-864',
    place: 'Page 2, Part 2, Item 5',
    belongsThere: 'the country of domicile',
    after: ['sponsor_country_of_domicile'],
  },
  {
    form: 'I-864',
    place: 'Pages 3-4, Part 4, Items 2-7',
    belongsThere: 'the children who immigrate as well',
    after: ['sponsor_sponsors_children'],
  },
  {
    form: 'I-864',
    place: 'Page 5, Part 5, Items 1, 4 and 8',
    belongsThere: 'the number of immigrants and of children, and the household size',
    after: ['sponsor_sponsors_children'],
  },
  {
    form: 'I-864',
    place: 'Page 5, Part 5, Items 7-8',
    belongsThere: 'the number of relatives who add their income, and the household size',
    after: ['sponsor_needs_other_means'],
  },
  {
    form: 'I-864',
    place: 'Page 6, Part 6, Items 8-14',
    belongsThere: 'these relatives with their income, and the income of all together',
    after: ['sponsor_needs_other_means'],
  },
  {
    form: 'I-864',
    place: 'Pages 7-8, Part 7',
    belongsThere: 'what you own, if you use it to reach the minimum income',
    after: ['sponsor_needs_other_means'],
  },
  {
    form: 'I-864',
    place: 'Page 7, Part 6, Item 16',
    belongsThere: 'the income of each year without a tax return',
    after: ['sponsor_tax_year_1_income', 'sponsor_tax_year_2_income', 'sponsor_tax_year_3_income'],
  },
  {
    form: 'G-1450',
    place: "Credit Card Holder's Billing Address",
    belongsThere: 'the address to which the card is billed',
    after: ['credit_card_billing_address'],
  },
];

/** What the forms of this case leave to be filled in by hand. */
export function penPlaces(bundle: FormBundle): PenPlace[] {
  const { landmarkDataMappings } = mapBundleToLandmarks(bundle, true);
  const landmarksWith = (fits: (answer: LandmarkMapping['datum']) => boolean) =>
    new Set(landmarkDataMappings.filter(({ datum }) => fits(datum)).map(({ landmarkName }) => landmarkName));
  const [open, denied] = [landmarksWith(leavesPlaceToPen), landmarksWith(isNo)];
  return places.filter(
    ({ after = [], afterNo }) => after.some((landmark) => open.has(landmark)) || (afterNo && denied.has(afterNo)),
  );
}

const leavesPlaceToPen = (answer: LandmarkMapping['datum']): boolean =>
  isYes(answer) || ('content' in answer && answer.content === emptyText);
