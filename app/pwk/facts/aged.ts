import type { FormRegistry } from '../../common/form-registry';
import type { Leaf } from '../model/answer-value';
import { isMonthsAgo, isOlderTaxYear, isPast, isYearsAgo } from '../model/calendar-date';
import type { CardName } from '../model/card-model-registry';
import { MyDate } from '../model/values/my-date';
import { bar } from './arrivals';
import {
  type Card,
  type Cards,
  type Case,
  dateOf,
  goesOn,
  hasEnded,
  isFilledIn,
  isYes,
  type ShortName,
  valueOf,
} from './cards';
import { applicantHome, sponsorHome, timeWithoutHome } from './homes';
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

const lastSeen = (name: ShortName, { lastSeen: days }: Case) => days?.[`${name}Component`];

/** Without that day, the tax year tells: who was asked later would have entered a newer one, even after an extension. */
function isOld(name: ShortName, cards: Cards, facts: Case): boolean {
  const day = lastSeen(name, facts);
  return day ? isMonthsAgo(day, 6) : isOlderTaxYear(valueOf(cards('TaxReturns').mostRecentTaxYear), 'October');
}

/** What ended before that day was known. Without it, what ended some months ago. */
function hasEndedSince(end: Leaf<MyDate>, name: ShortName, facts: Case, months: number): boolean {
  const [date, day] = [dateOf(end), lastSeen(name, facts)];
  return date !== null && isPast(date) && (day ? MyDate.Compare(date, day) >= 0 : !isMonthsAgo(date, months));
}

const newestPassport = ({ mostRecentPassportExpiration: newer, passportExpiration }: Card<'LastEntry'>) =>
  dateOf(newer) ? newer : passportExpiration;

/** The spouse of a citizen may stay too long and still apply. */
const statusHasEnded = (entry: Card<'LastEntry'>, cards: Cards, facts: Case): boolean =>
  filesAllAtOnce(cards, facts)
    ? hasEndedSince(endOfStatus(entry), 'LastEntry', facts, 6)
    : hasEnded(endOfStatus(entry)) && !bar('', 'unlawfulStatus').holds(cards, facts);

/** Without another one since, as far as anybody has said. */
function lastJobHasEnded(name: 'FiveYearEmployment' | 'SponsorFiveYearEmployment', cards: Cards, facts: Case): boolean {
  const ends = cards(name)
    .jobs.filter(isFilledIn)
    .map(({ jobEndDate }) => jobEndDate);
  return ends.every(hasEnded) && ends.some((end) => hasEndedSince(end, name, facts, 24));
}
const isRetired = (cards: Cards): boolean => isYes(cards('AdditionalEmploymentQuestions').yesNoRetired);
const doesSomethingElse = (cards: Cards): boolean =>
  isYes(cards('Retirement').yesNoRetired) ||
  [...cards('Unemployment').unemployments, ...cards('FiveYearSchool').schools].some(
    ({ startDate, endDate, isCurrent }) => goesOn(startDate, endDate, isCurrent),
  );

/** Who has moved since may have forgotten the home before. */
function lacksFormerHome(name: 'FiveYearAddress' | 'SponsorFiveYearAddress', cards: Cards, facts: Case): boolean {
  const home = name === 'FiveYearAddress' ? applicantHome(cards, facts) : sponsorHome(cards);
  const [movedIn, day] = [dateOf(home.moveInDate), lastSeen(name, facts)];
  const hasMoved = movedIn !== null && (!day || MyDate.Compare(movedIn, day) >= 0);
  return hasMoved && timeWithoutHome(home, cards(name).prevAddresses) !== null;
}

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

/** What changes in half a year, and no answer tells. */
const mayHaveChanged = (name: ShortName, words: string, unless: Said['holds'] = () => false): Said =>
  said(name, words, (_, cards, facts) => isOld(name, cards, facts) && !unless(cards, facts));

const passport = 'Passport: it has expired. Is there a newer one?';
const isItAmongThem = (homes: string) => `${homes}: is the last one among them?`;
const isItTheSame = (what: string) => `${what}: is it still the same?`;
const whatCameAfter = (job: string) => `${job}: it has ended. What came after it?`;

const onApplicant = ['I-130', 'I-485'] as const;
const onIncome = ['I-864'] as const;
const onSponsorsWork = ['I-130', 'I-864'] as const;

const rows: readonly (readonly [forms: AgedAnswer['forms'], answer: Said])[] = [
  [
    onApplicant,
    said('LastEntry', passport, (entry, _, facts) => hasEndedSince(newestPassport(entry), 'LastEntry', facts, 24)),
  ],
  [
    onApplicant,
    said('I94Number', passport, ({ abroadAlienPassportExpiration: end }, _, facts) =>
      hasEndedSince(end, 'I94Number', facts, 24),
    ),
  ],
  [onApplicant, said('LastEntry', 'Status: it has ended. Is there a newer one?', statusHasEnded)],
  [
    onApplicant,
    mayHaveChanged('LastEntry', 'Last arrival and status: are they still the same?', (cards) =>
      hasEnded(endOfStatus(cards('LastEntry'))),
    ),
  ],
  [onApplicant, mayHaveChanged('AlienChildren', 'Children: is there another one by now?')],
  [
    onApplicant,
    said(
      'FiveYearEmployment',
      whatCameAfter("Applicant's job"),
      (_, cards, facts) => lastJobHasEnded('FiveYearEmployment', cards, facts) && !doesSomethingElse(cards),
    ),
  ],
  [
    onApplicant,
    mayHaveChanged('FiveYearEmployment', isItTheSame("Applicant's work"), (cards, facts) =>
      lastJobHasEnded('FiveYearEmployment', cards, facts),
    ),
  ],
  [onApplicant, mayHaveChanged('ResidentialAddress', isItTheSame("Applicant's home"))],
  [
    onApplicant,
    mayHaveChanged('CurrentAddressOutsideUs', isItTheSame("Applicant's home"), (_, { alienIsInUs }) => alienIsInUs),
  ],
  [
    onApplicant,
    said('FiveYearAddress', isItAmongThem("Applicant's earlier homes"), (_, cards, facts) =>
      lacksFormerHome('FiveYearAddress', cards, facts),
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
  [[...onApplicant, ...onIncome], mayHaveChanged('SponsorResidentialAddress', isItTheSame("Sponsor's home"))],
  [
    ['I-130'],
    said('SponsorFiveYearAddress', isItAmongThem("Sponsor's earlier homes"), (_, cards, facts) =>
      lacksFormerHome('SponsorFiveYearAddress', cards, facts),
    ),
  ],
  [onIncome, said('HouseholdSize', 'Household: a child has turned 21. Does it still count?', countsGrownUpChild)],
  [onIncome, mayHaveChanged('HouseholdSize', isItTheSame('Household'))],
  [onIncome, mayHaveChanged('IncomeTest', isItTheSame("Sponsor's income"))],
  [
    onIncome,
    said('TaxReturns', 'Tax returns: is there a newer one by now?', (card) =>
      isOlderTaxYear(valueOf(card.mostRecentTaxYear)),
    ),
  ],
  [
    onSponsorsWork,
    said(
      'SponsorFiveYearEmployment',
      whatCameAfter("Sponsor's job"),
      (_, cards, facts) => lastJobHasEnded('SponsorFiveYearEmployment', cards, facts) && !isRetired(cards),
    ),
  ],
  [
    onSponsorsWork,
    mayHaveChanged(
      'SponsorFiveYearEmployment',
      isItTheSame("Sponsor's work"),
      (cards, facts) => lastJobHasEnded('SponsorFiveYearEmployment', cards, facts) || isRetired(cards),
    ),
  ],
];

export const agedAnswers = (cards: Cards, facts: Case): readonly AgedAnswer[] =>
  rows.flatMap(([forms, { card, words, holds }]) => (holds(cards, facts) ? [{ card, words, forms }] : []));
