import { later } from '../../../common/cited-places';
import { isLeafyNull, type Leaf } from '../../model/answer-value';
import { isToCome, isYearsAgo } from '../../model/calendar-date';
import { isUsPlace } from '../../model/us-place';
import type { MyDate } from '../../model/values/my-date';
import type { Name } from '../../model/values/name';
import { activityTimeline } from '../mapping/activity-timeline';
import { applicantHistory } from '../mapping/applicant-history';
import {
  type Card,
  type Cards,
  dateOf,
  hasEnded,
  isAnswered,
  isBefore,
  isFilledIn,
  isMonthsBefore,
  isNo,
  isYes,
  valueOf,
} from '../../facts/cards';
import { applicantHome, isPoBox, isSameAddress, sponsorHome } from '../../facts/homes';
import { isCurrent, withCurrentJob } from '../mapping/jobs';
import { sponsorHistory } from '../mapping/sponsor';
import { answersTo, said } from '../../facts/said';
import { type OpenPlaceRow } from './row';

const [, noOtherNames] = answersTo('OtherNames', 'Other names', (card) => card.yesNoOtherName);
const [, noOtherBirthDates] = answersTo('BasicInfo', 'Other birth dates', (card) => card.yesNoOtherBirthDates);
const [birthDateOfOtherName] = answersTo(
  'TravelAuth',
  'Another name with another birth date',
  (card) => card.yesNoEverUsedOtherBirthdateForOtherNames,
);
const otherNameOnI94 = said('LastEntry', 'Form I-94: another family name', ({ i94Name }, cards) => {
  const { name } = cards('LegalName');
  const [there, today] = [wordsOf(i94Name, 'last'), wordsOf(name, 'last', 'first', 'middle')];
  const isWrittenAsOne = there.join('') === wordsOf(name, 'last').join('');
  return there.length > 0 && today.length > 0 && !isWrittenAsOne && !there.some((word) => today.includes(word));
});

const plainLetters = new Map(
  Object.entries({ æ: 'ae', œ: 'oe', ø: 'o', ł: 'l', đ: 'd', ð: 'd', þ: 'th', ß: 'ss', ı: 'i' }),
);

/** As the government writes names, which may make "Mueller" or "Muller" of "Müller". */
function wordsOf(name: Leaf<Name>, ...parts: ('first' | 'middle' | 'last')[]): string[] {
  if (isLeafyNull(name)) return [];
  const letters = parts.map((part) => name[part] ?? '').join(' ');
  return (
    letters
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .toLowerCase()
      .replace(/[^a-z]/g, (letter) => plainLetters.get(letter) ?? letter)
      .replace(/([aou])e|aa/g, (_, vowel?: string) => vowel ?? 'a')
      .match(/\p{L}+/gu) ?? []
  );
}

const wedding = said('CurrentMarriage', 'Date of the wedding', ({ dateOfMarriage }) => !isLeafyNull(dateOfMarriage));
const lateEnd = (card: 'PrevMarriage' | 'SponsorPrevMarriage', words: string) =>
  said(card, words, ({ prevMarriages: [earlier] }, cards) =>
    Boolean(earlier && isBefore(cards('CurrentMarriage').dateOfMarriage, earlier.formerMarriageEndDate)),
  );
const weddingToCome = said('CurrentMarriage', 'Wedding: still to come', ({ dateOfMarriage }) => {
  const date = dateOf(dateOfMarriage);
  return date !== null && isToCome(date);
});

/** Nobody has said how many, or only that there are some. */
const nobodyNamed = (question: Parameters<typeof isAnswered>[0], items: readonly object[]) =>
  !isAnswered(question) || (isYes(question) && !items.some(isFilledIn));
const unnamedChildren = said('AlienChildren', 'Children: nobody named', ({ yesNoChildren, children }) =>
  nobodyNamed(yesNoChildren, children),
);
const childApplies = said(
  'AlienChildren',
  'A child who applies, too',
  ({ children }, _, { alienIsInUs, sponsorIsCitizen }) =>
    alienIsInUs && sponsorIsCitizen && children.some(({ isApplying }) => isYes(isApplying)),
);
const [, noOtherPetition] = answersTo(
  'SeparateRelativePetition',
  'Petitions for other relatives',
  (card) => card.yesNoSeparatePetition,
);
const unnamedSpouses = said('PrevMarriage', 'Earlier marriages: nobody named', (card) =>
  nobodyNamed(card.yesNoPrevMarriages, card.prevMarriages),
);
const unnamedSponsorSpouses = said('SponsorPrevMarriage', "Sponsor's earlier marriages: nobody named", (card) =>
  nobodyNamed(card.yesNoPrevMarriages, card.prevMarriages),
);
const [, sponsorNeverMarriedBefore] = answersTo(
  'SponsorPrevMarriage',
  "Sponsor's earlier marriages",
  (card) => card.yesNoPrevMarriages,
);
const [residentThroughMarriage, residentWithoutMarriage] = answersTo(
  'UsCitizenship',
  'Resident through marriage',
  (card) => card.yesNoLprThroughMarriage,
);
const [certificate, noCertificate] = answersTo(
  'UsCitizenship',
  'Certificate of citizenship',
  (card) => card.yesNoCertificate,
);
const residentWithCertificate = said(
  'UsCitizenship',
  'Certificate of citizenship: Yes',
  ({ yesNoCertificate }, _, { sponsorIsCitizen }) => !sponsorIsCitizen && isYes(yesNoCertificate),
);
const isCitizenThrough = ({ citizenshipChannel: channel }: Card<'UsCitizenship'>, source: 'birth' | 'naturalization') =>
  channel.applicable !== false && !isLeafyNull(channel) && channel.format() === source;
const naturalized = said('UsCitizenship', 'Citizen through naturalization', (card) =>
  isCitizenThrough(card, 'naturalization'),
);
const citizenByBirth = said('UsCitizenship', 'Citizen through birth in the U.S.', (card) =>
  isCitizenThrough(card, 'birth'),
);
const bornAbroad = said(
  'SponsorBasicInfo',
  'Born in another country',
  ({ countryOfBirth }) => !isLeafyNull(countryOfBirth) && !isUsPlace(valueOf(countryOfBirth)),
);
/** Everybody who is or was a resident has one. */
const residentWithoutNumber = said(
  'UsCitizenship',
  "Sponsor's A-Number: none",
  (card, _, { sponsorIsCitizen }) =>
    (!sponsorIsCitizen || isCitizenThrough(card, 'naturalization')) && isLeafyNull(card.currentANum),
);
/** Codes of husbands and wives, and of fiancé(e)s who have married. */
const admittedAsSpouse = said('UsCitizenship', 'Class of admission: a husband or wife', ({ lprClassOfAdmission }) =>
  /^\s*([CI]R|[CF][2X]|[CI]F)\W?[16]\b/i.test(valueOf(lprClassOfAdmission) ?? ''),
);

const isRecent = (moveIn: Leaf<MyDate>) => {
  const date = dateOf(moveIn);
  return date !== null && !isYearsAgo(date, 5);
};
const newHome = 'Applicant moved in less than five years ago';
const applicantIsNew = [
  said('ResidentialAddress', newHome, ({ moveInDate }) => isRecent(moveInDate)),
  said(
    'CurrentAddressOutsideUs',
    newHome,
    ({ moveInDate }, _, { alienIsInUs }) => !alienIsInUs && isRecent(moveInDate),
  ),
];
const sponsorIsNew = said('SponsorResidentialAddress', 'Sponsor moved in less than five years ago', ({ moveInDate }) =>
  isRecent(moveInDate),
);
const applicantNamesNoOther = said(
  'FiveYearAddress',
  "Applicant's earlier addresses: none",
  (_, cards, bundle) => !applicantHistory(cards, bundle).addresses.some(isFilledIn),
);
const sponsorNamesNoOther = said(
  'SponsorFiveYearAddress',
  "Sponsor's earlier addresses: none",
  (_, cards) => !sponsorHistory(cards).addresses.some(isFilledIn),
);

const liveInOneHome = (cards: Cards, bundle: { readonly alienIsInUs: boolean }) =>
  isSameAddress(applicantHome(cards, bundle).address, sponsorHome(cards).address);
const liveTogether = said('AddressTogether', 'Living together now', (card) => isYes(card.isCurrentLiveTogetherAddress));
const neverTogether = said('AddressTogether', 'Never lived together', (card) => isYes(card.neverLivedTogether));
/** Abroad a card asks for the address to come. */
const liveApartHere = said(
  'AddressTogether',
  'Not living together now',
  (card, cards, bundle) =>
    bundle.alienIsInUs && !isYes(card.isCurrentLiveTogetherAddress) && liveInOneHome(cards, bundle) === false,
);
const twoHomes = said(
  'SponsorResidentialAddress',
  'Two different homes',
  (_, cards, bundle) => liveInOneHome(cards, bundle) === false,
);
const oneHome = said(
  'SponsorResidentialAddress',
  'The same home',
  (_, cards, bundle) => !!liveInOneHome(cards, bundle),
);

const movedInLater = (
  card: 'ResidentialAddress' | 'CurrentAddressOutsideUs' | 'SponsorResidentialAddress',
  who: string,
) =>
  said(
    card,
    `${who} moved in later`,
    ({ moveInDate }, cards, { alienIsInUs }) =>
      (card !== 'CurrentAddressOutsideUs' || !alienIsInUs) &&
      isMonthsBefore(cards('AddressTogether').liveTogetherStartDate, moveInDate),
  );
const noMoreTogether = said('AddressTogether', 'Not living together any more', (home) =>
  hasEnded(home.liveTogetherEndDate),
);

const noJob = said('FiveYearEmployment', 'Jobs in the last five years: none', ({ hadNoJob }) => isYes(hadNoJob));
const nothingElse = said(
  'Unemployment',
  'Never unemployed',
  ({ yesNoEverUnemployed }, cards) => isNo(yesNoEverUnemployed) && activityTimeline(cards).length === 0,
);

const jobToday = said('FiveYearEmployment', 'A job that goes on', ({ jobs }) => withCurrentJob(jobs).some(isCurrent));
const unemployedToday = said(
  'Unemployment',
  'Unemployed today',
  ({ yesNoEverUnemployed, unemployments }) =>
    isYes(yesNoEverUnemployed) && unemployments.some((period) => isYes(period.isCurrent)),
);

const homeInPoBox = said(
  'ResidentialAddress',
  'Home: a P.O. box',
  ({ yesNoMail }, cards) => isYes(yesNoMail) && isPoBox(cards('MailingAddress').mailingAddress),
);
const sponsorInPoBox = said(
  'SponsorResidentialAddress',
  "Sponsor's home: a P.O. box",
  ({ yesNoMail }, cards) => isYes(yesNoMail) && isPoBox(cards('SponsorMailingAddress').mailingAddress),
);

export const familyAndHomeRows: readonly OpenPlaceRow[] = [
  {
    places: ['I-130 p5 4.5.a-5.c', 'I-131 p5 2.2', 'I-485 p1 1.2', 'I-765 p1 2.2.a-4.c'],
    belongsThere: 'every other name that the applicant has used',
    when: [birthDateOfOtherName, otherNameOnI94],
    yet: [noOtherNames],
  },
  {
    places: ['I-485 p1 1.3 Other'],
    belongsThere: 'every other birth date that the applicant has used',
    when: [birthDateOfOtherName],
    yet: [noOtherBirthDates],
  },

  {
    places: ['I-130 p2 2.17', 'I-130 p6 4.18', 'I-485 p10 6.1', 'I-765 p2 2.11'],
    belongsThere: 'the marital status on the day when you sign',
    when: [weddingToCome],
  },
  {
    places: ['I-130 p6 4.17', 'I-130 p6 4.23.a-24', 'I-485 p10 6.3', 'I-485 p11 6.11-18'],
    belongsThere: 'the number of marriages, this one included, and each earlier one',
    when: [unnamedSpouses],
  },
  {
    places: ['I-130 p2 2.16', 'I-130 p3 2.22.a-23'],
    belongsThere: "the number of the sponsor's marriages, this one included, and each earlier one",
    when: [unnamedSponsorSpouses],
  },
  {
    places: ['I-130 p2 2.16', 'I-130 p3 2.22.a-23'],
    belongsThere: 'the earlier marriage through which the sponsor became a resident',
    when: [residentThroughMarriage],
    yet: [sponsorNeverMarriedBefore],
  },
  {
    places: ['I-130 p6 4.24', 'I-485 p11 6.17 Date'],
    belongsThere: "the date on which the applicant's earlier marriage ended",
    when: [lateEnd('PrevMarriage', 'Earlier marriage: ended after the wedding')],
    yet: [wedding],
  },
  {
    places: ['I-130 p3 2.23'],
    belongsThere: "the date on which the sponsor's earlier marriage ended",
    when: [lateEnd('SponsorPrevMarriage', "Sponsor's earlier marriage: ended after the wedding")],
    yet: [wedding],
  },
  {
    places: ['I-130 p6 4.29.a-36', 'I-130 p7 4.37.a-44', 'I-485 p12 7.1-3'],
    belongsThere: 'the number of children, and each child',
    when: [unnamedChildren],
  },
  {
    places: ['I-130 p8 5.6.a-7'],
    belongsThere: 'the child who applies, too. A citizen files a Form I-130 of its own for each child',
    when: [childApplies],
    yet: [noOtherPetition],
  },

  {
    places: ['I-130 p3 2.37'],
    belongsThere: 'how the sponsor became a citizen',
    when: [citizenByBirth],
    yet: [bornAbroad],
  },
  {
    places: ['I-130 p3 2.38-39.c'],
    belongsThere: 'the number, place and date of the certificate of naturalization, even if it is lost',
    when: [naturalized],
    yet: [noCertificate],
  },
  {
    places: ['I-130 p3 2.38-39.c'],
    belongsThere: 'whether there is such a certificate. Only citizens have one',
    when: [residentWithCertificate],
  },
  {
    places: ['I-130 p3 2.38-39.c'],
    belongsThere: 'whether there is such a certificate. A birth certificate does not count',
    when: [citizenByBirth],
    yet: [certificate],
  },
  {
    places: ['I-130 p4 2.41'],
    belongsThere: 'whether the sponsor became a resident through marriage',
    when: [admittedAsSpouse],
    yet: [residentWithoutMarriage],
  },
  {
    places: ['I-130 p1 2.1', 'I-130 p12 9.2', 'I-485 p10 6.5', 'I-864 p2 2.10', 'I-864 p12 11.2'],
    belongsThere:
      'the A-Number of the sponsor: the "USCIS#" on the Green Card, or the "USCIS Registration No." on the certificate of naturalization',
    when: [residentWithoutNumber],
  },

  {
    places: ['I-130 p5 4.11.a-11.h', 'I-130A p1 1.4.a-4.h', 'I-485 p3 1.18', 'I-765 p2 2.6-7.e', 'I-131 p5 2.4'],
    belongsThere: 'where the applicant lives. Nobody lives in a P.O. box',
    when: [homeInPoBox],
  },
  {
    places: ['I-130 p2 2.11-12.h', 'I-485 p10 6.8', 'I-864 p2 2.3-4'],
    belongsThere: 'where the sponsor lives. Nobody lives in a P.O. box',
    when: [sponsorInPoBox],
  },
  {
    places: ['I-130A p1 1.6.a-7.b', 'I-485 p4 1.18 At your current', 'I-485 p4 1.18 Prior Address'],
    belongsThere: "the applicant's earlier addresses of the last five years",
    when: applicantIsNew,
    yet: [applicantNamesNoOther],
  },
  {
    places: ['I-130 p2 2.14.a-15.b'],
    belongsThere: "the sponsor's earlier addresses of the last five years",
    when: [sponsorIsNew],
    yet: [sponsorNamesNoOther],
  },
  {
    places: ['I-130 p5 4.12.a-12.e'],
    belongsThere: `where the applicant will live in the United States. Write SAME if that is the address in Item ${later('item', 'I-130 alien_physical_address_1')}`,
    when: [liveApartHere],
  },
  {
    places: ['I-130 p8 4.59.a-60.b'],
    belongsThere: 'the last address where you lived together, and its dates',
    when: [liveTogether],
    yet: [twoHomes],
  },
  {
    places: ['I-130 p8 4.59.a-60.b'],
    belongsThere: 'the last address where you lived together, and its dates',
    when: [neverTogether, noMoreTogether],
    yet: [oneHome],
  },
  {
    places: ['I-130 p8 4.60.a'],
    belongsThere: 'since when you have lived together at that address',
    when: [liveTogether],
    yet: [
      movedInLater('ResidentialAddress', 'Applicant'),
      movedInLater('CurrentAddressOutsideUs', 'Applicant'),
      movedInLater('SponsorResidentialAddress', 'Sponsor'),
    ],
  },

  {
    places: ['I-130 p7 4.51.a-52', 'I-130A p2 2.1-4.b', 'I-485 p8 4.7', 'I-485 p9 4.7'],
    belongsThere: 'what the applicant did in the last five years, such as "homemaker", and who paid the living costs',
    when: [noJob],
    yet: [nothingElse],
  },
  {
    places: ['I-130 p7 4.51.a-52', 'I-130A p2 2.1-4.b', 'I-485 p8 4.7', 'I-485 p9 4.7'],
    belongsThere: 'what the applicant does today',
    when: [jobToday],
    yet: [unemployedToday],
  },
];
