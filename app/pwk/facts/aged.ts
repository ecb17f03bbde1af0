import type { FormRegistry } from '../../common/form-registry';
import { isOlderTaxYear, isYearsAgo } from '../model/calendar-date';
import type { CardName } from '../model/card-model-registry';
import { bar } from './arrivals';
import {
  type Card,
  type Cards,
  type Case,
  dateOf,
  goesOn,
  hasEnded,
  isFilledIn,
  isLongAgo,
  isYes,
  valueOf,
} from './cards';
import { filesAllAtOnce } from './petition';
import { said, type Said } from './said';
import { endOfStatus } from './stay';

/** What was right when it was answered, and may not be any more. */
export interface AgedAnswer {
  readonly card: CardName;
  /** For the couple: what to look at, and why. */
  readonly words: string;
  /** Those that show it. */
  readonly forms: readonly (typeof FormRegistry)[keyof typeof FormRegistry]['pretty'][];
}

/** Who was asked later would have entered a newer year, even after an extension. */
const answersAreOld = (cards: Cards): boolean =>
  isOlderTaxYear(valueOf(cards('TaxReturns').mostRecentTaxYear), 'October');
const areOld = (_: unknown, cards: Cards): boolean => answersAreOld(cards);

const newestPassport = ({ mostRecentPassportExpiration: newer, passportExpiration }: Card<'LastEntry'>) =>
  dateOf(newer) ? newer : passportExpiration;

/** The spouse of a citizen may stay too long and still apply. The newest tax year tells when the couple answered. */
function isKnownToHaveEnded(entry: Card<'LastEntry'>, cards: Cards, facts: Case): boolean {
  if (!filesAllAtOnce(cards, facts)) return bar('', 'unlawfulStatus').holds(cards, facts);
  const end = endOfStatus(entry);
  if (!answersAreOld(cards)) return isLongAgo(end, 6);
  const date = dateOf(end);
  return date !== null && date.year <= Number(valueOf(cards('TaxReturns').mostRecentTaxYear));
}

/** Without another one since, as far as anybody has said. */
const lastJobHasJustEnded = (jobs: Card<'FiveYearEmployment'>['jobs']): boolean => {
  const ends = jobs.filter(isFilledIn).map(({ jobEndDate }) => jobEndDate);
  return ends.every(hasEnded) && ends.some((end) => !isLongAgo(end, 24));
};
const isRetired = (cards: Cards): boolean => isYes(cards('AdditionalEmploymentQuestions').yesNoRetired);
const doesSomethingElse = (cards: Cards): boolean =>
  isYes(cards('Retirement').yesNoRetired) ||
  [...cards('Unemployment').unemployments, ...cards('FiveYearSchool').schools].some(
    ({ startDate, endDate, isCurrent }) => goesOn(startDate, endDate, isCurrent),
  );

/** More children than those who are under 21 today, and one who was until lately. */
const countsGrownUpChild = ({ numOfChildren }: Card<'HouseholdSize'>, cards: Cards): boolean => {
  const births = cards('AlienChildren').children.flatMap(({ childBirthDate }) => dateOf(childBirthDate) ?? []);
  const grownUp = births.filter((birth) => isYearsAgo(birth, 21));
  return (
    grownUp.some((birth) => !isYearsAgo(birth, 23)) && (valueOf(numOfChildren) ?? 0) > births.length - grownUp.length
  );
};

/** A card, as MM/YYYY, is good until the end of its last month. */
export function endOfCard(expiration: string | null | undefined): Date | null {
  const [, month, year] = /^(\d\d)\/(\d{4})$/.exec(expiration ?? '') ?? [];
  return month ? new Date(Number(year), Number(month)) : null;
}

const passport = 'Passport: it has expired. Is there a newer one?';
const isItTheSame = (what: string) => `${what}: is it still the same?`;
const whatCameAfter = (job: string) => `${job}: it has ended. What came after it?`;

const onApplicant = ['I-130', 'I-485'] as const;
const onIncome = ['I-864'] as const;

const rows: readonly (readonly [forms: AgedAnswer['forms'], answer: Said])[] = [
  [onApplicant, said('LastEntry', passport, (entry) => hasEnded(newestPassport(entry)))],
  [
    onApplicant,
    said('I94Number', passport, ({ abroadAlienPassportExpiration }) => hasEnded(abroadAlienPassportExpiration)),
  ],
  [
    onApplicant,
    said(
      'LastEntry',
      'Status: it has ended. Is there a newer one?',
      (entry, cards, facts) =>
        hasEnded(endOfStatus(entry)) && !answersAreOld(cards) && !isKnownToHaveEnded(entry, cards, facts),
    ),
  ],
  [
    onApplicant,
    said(
      'LastEntry',
      'Last arrival and status: are they still the same?',
      (entry, cards, facts) => answersAreOld(cards) && !isKnownToHaveEnded(entry, cards, facts),
    ),
  ],
  [onApplicant, said('AlienChildren', 'Children: is there another one by now?', areOld)],
  [
    onApplicant,
    said(
      'FiveYearEmployment',
      whatCameAfter("Applicant's job"),
      ({ jobs }, cards) => !answersAreOld(cards) && lastJobHasJustEnded(jobs) && !doesSomethingElse(cards),
    ),
  ],
  [onApplicant, said('FiveYearEmployment', isItTheSame("Applicant's work"), areOld)],
  [onApplicant, said('ResidentialAddress', isItTheSame("Applicant's home"), areOld)],
  [
    onApplicant,
    said(
      'CurrentAddressOutsideUs',
      isItTheSame("Applicant's home"),
      (_, cards, { alienIsInUs }) => !alienIsInUs && answersAreOld(cards),
    ),
  ],
  [
    ['I-131'],
    said('TravelAuth', 'Trip abroad: the day of departure has passed', ({ departureDate }) => hasEnded(departureDate)),
  ],
  [
    ['G-1450'],
    said('FilingFeePayment', 'Credit card: it has expired', ({ ccExpiration }) => {
      const end = endOfCard(valueOf(ccExpiration));
      return end !== null && end <= new Date();
    }),
  ],
  [[...onApplicant, ...onIncome], said('SponsorResidentialAddress', isItTheSame("Sponsor's home"), areOld)],
  [onIncome, said('HouseholdSize', 'Household: a child has turned 21. Does it still count?', countsGrownUpChild)],
  [onIncome, said('HouseholdSize', isItTheSame('Household'), areOld)],
  [onIncome, said('IncomeTest', isItTheSame("Sponsor's income"), areOld)],
  [
    onIncome,
    said('TaxReturns', 'Tax returns: is there a newer one by now?', (card) =>
      isOlderTaxYear(valueOf(card.mostRecentTaxYear)),
    ),
  ],
  [
    ['I-130', 'I-864'],
    said(
      'SponsorFiveYearEmployment',
      whatCameAfter("Sponsor's job"),
      ({ jobs }, cards) => !answersAreOld(cards) && lastJobHasJustEnded(jobs) && !isRetired(cards),
    ),
  ],
  [
    ['I-130', 'I-864'],
    said(
      'SponsorFiveYearEmployment',
      isItTheSame("Sponsor's work"),
      (_, cards) => answersAreOld(cards) && !isRetired(cards),
    ),
  ],
];

export const agedAnswers = (cards: Cards, facts: Case): readonly AgedAnswer[] =>
  rows.flatMap(([forms, { card, words, holds }]) => (holds(cards, facts) ? [{ card, words, forms }] : []));
