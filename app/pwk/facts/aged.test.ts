import { afterEach, expect, it, vi } from 'vitest';
import { bundleOf, type Changes } from '../forms/testing/cases';
import { date, no, yes } from '../model/testing/stored-answers';
import type { LastSeen } from '../model/stored-card';
import { AllCardModels } from '../model/card-model-registry';
import { agedAnswers } from './aged';
import { readCards } from './cards';

afterEach(() => vi.useRealTimers());

const home = 'SponsorResidentialAddressComponent';
const onNewYear = Object.fromEntries(AllCardModels.map(({ cardName }) => [cardName, { year: 2027, month: 1, day: 1 }]));

function agedOn(
  [year, month, day]: readonly [number, number, number],
  changes: Changes = {},
  lastSeen: LastSeen | undefined = onNewYear,
  sponsorIsCitizen = false,
): string[] {
  vi.useFakeTimers({ now: new Date(year, month - 1, day), toFake: ['Date'] });
  const bundle = bundleOf({ TravelAuthComponent: { yesNoTravel: no }, ...changes }, { sponsorIsCitizen });
  return agedAnswers(readCards(bundle), { ...bundle, lastSeen }).map(({ words }) => words.replace(/:.*/, ''));
}

const afterAYear = [
  ...['Status', 'Children', "Applicant's work", "Applicant's home", "Sponsor's home"],
  ...['Household', "Sponsor's income", 'Tax returns', "Sponsor's work"],
];

it('tells what has aged a day after tax day, and fourteen months later', () => {
  expect(agedOn([2027, 1, 1])).toEqual([]);
  expect(agedOn([2027, 4, 16])).toEqual(['Tax returns']);
  expect(agedOn([2028, 3, 1])).toEqual(afterAYear);
});

it('asks no more about a card that was looked at again, and about all where an earlier version kept no day', () => {
  const lookedAgain = { ...onNewYear, [home]: { year: 2028, month: 2, day: 29 } };
  expect(agedOn([2028, 3, 1], {}, lookedAgain)).toEqual(afterAYear.filter((words) => words !== "Sponsor's home"));
  expect(agedOn([2028, 3, 1], {}, {})).toEqual(afterAYear);
});

const child = (year: number) => ({ childBirthDate: date(year, 3, 1) }) as never;
const passport = (passportExpiration: ReturnType<typeof date>) => ({
  LastEntryComponent: { yesNoMostRecentPassport: yes, passportExpiration },
});
const job = (end: ReturnType<typeof date>) => ({
  SponsorFiveYearEmploymentComponent: { jobs: [{ employerName: 'A', isCurrentJob: false, jobEndDate: end } as never] },
});

it.each<[string, Changes, string[]]>([
  ['a card that expired last month', { FilingFeePaymentComponent: { ccExpiration: '12/2026' } }, ['Credit card']],
  ['a card that expires this month', { FilingFeePaymentComponent: { ccExpiration: '01/2027' } }, []],
  ['a passport that has expired since', passport(date(2027, 1, 15)), ['Passport']],
  ['a passport that had expired, as its card told', passport(date(2026, 12, 1)), []],
  [
    'a move since, without the home before',
    { ResidentialAddressComponent: { moveInDate: date(2027, 1, 20) } },
    ["Applicant's earlier homes"],
  ],
  ['a job that was to end by now', job(date(2027, 1, 15)), ["Sponsor's job"]],
  ['a job that is to end', job(date(2027, 2, 15)), []],
  ['a job that had just ended, as the couple said', job(date(2026, 12, 1)), []],
  ['a child who has turned 21', { AlienChildrenComponent: { children: [child(2005), child(2012)] } }, ['Household']],
  ['a child who was 21 long before', { AlienChildrenComponent: { children: [child(2000), child(2012)] } }, []],
])('%s', (_, changes, aged) => {
  expect(agedOn([2027, 1, 31], changes)).toEqual(aged);
});

it.each([
  [2026, []],
  [2027, ['Status']],
])("a citizen's spouse whose status ended in %i", (year, aged) => {
  const ended = { LastEntryComponent: { currentStatusExpiration: date(year, 2, 1) } };
  const answers = agedOn([2028, 3, 1], ended, onNewYear, true);
  expect(answers.filter((words) => words.includes('tatus'))).toEqual(aged);
});
