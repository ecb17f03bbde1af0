import type { Leaf } from '../../model/answer-value';
import type { MyDate } from '../../model/values/my-date';
import { applicantHistory } from '../mapping/applicant-history';
import { type Cards, type Case, isBefore, type ShortName } from '../../facts/cards';
import type { Job } from '../mapping/jobs';
import { sponsorHistory } from '../mapping/sponsor';
import type { PlaceName } from './places';
import { said } from '../../facts/said';
import { type OpenPlaceRow } from './row';

type Dates = readonly [start: Leaf<MyDate> | undefined, end: Leaf<MyDate> | undefined];

/** A year typed wrong makes something end before it began. */
const backwards = (
  card: ShortName,
  [start, end]: readonly [start: string, end: string],
  datesOf: (cards: Cards, bundle: Case) => Dates,
  ...places: PlaceName[]
): OpenPlaceRow => ({
  places,
  belongsThere: 'the right dates. The end that you entered comes before the start',
  when: [
    said(card, start, (_, cards, bundle) => {
      const [from, to] = datesOf(cards, bundle);
      return Boolean(from && to && isBefore(to, from));
    }),
  ],
  yet: [said(card, end, () => true)],
});

const home = ['Moved in', 'Moved out'] as const;
const work = ['Job: start', 'Job: end'] as const;

const previousJob = ({ jobs, unemployed }: { readonly jobs: readonly Job[]; readonly unemployed: boolean }): Dates => {
  const job = jobs[unemployed ? 0 : 1];
  return [job?.jobStartDate, job?.jobEndDate];
};

export const dateRows: readonly OpenPlaceRow[] = [
  backwards(
    'FiveYearAddress',
    home,
    (cards, bundle) => {
      const [previous] = applicantHistory(cards, bundle).addresses;
      return [previous?.moveInDate, previous?.moveOutDate];
    },
    ...(['I-130A p1 1.7.a-7.b', 'I-485 p4 1.18 Prior Address: From', 'I-485 p4 1.18 Prior Address: To'] as const),
  ),
  backwards(
    'SponsorFiveYearAddress',
    home,
    (cards) => {
      const [previous] = sponsorHistory(cards).addresses;
      return [previous?.moveInDate, previous?.moveOutDate];
    },
    'I-130 p2 2.15.a-15.b',
  ),
  backwards(
    'FiveYearEmployment',
    work,
    (cards, bundle) => previousJob(applicantHistory(cards, bundle)),
    'I-130A p3 2.8.a-8.b',
  ),
  backwards('SponsorFiveYearEmployment', work, (cards) => previousJob(sponsorHistory(cards)), 'I-130 p4 2.49.a-49.b'),
  backwards(
    'AddressTogether',
    ['Lived together from', 'Lived together until'],
    (cards) => [cards('AddressTogether').liveTogetherStartDate, cards('AddressTogether').liveTogetherEndDate],
    'I-130 p8 4.60.a-60.b',
  ),
  backwards(
    'PrevMarriage',
    ['Earlier marriage: start', 'Earlier marriage: end'],
    (cards) => {
      const [marriage] = cards('PrevMarriage').prevMarriages;
      return [marriage?.formerMarriageDate, marriage?.formerMarriageEndDate];
    },
    ...(['I-130 p6 4.24', 'I-485 p11 6.15', 'I-485 p11 6.17 Date'] as const),
  ),
  backwards(
    'LastEntry',
    ['Last arrival', 'Form I-94: end of the stay'],
    (cards) => [cards('LastEntry').dateOfLastEntry, cards('LastEntry').i94Expiration],
    ...([
      'I-130 p7 4.46.c-46.d',
      'I-131 p6 2.14',
      'I-485 p2 1.10 Date of',
      'I-485 p3 1.12 Form I-94 lets',
      'I-765 p3 2.22',
    ] as const),
  ),
];
