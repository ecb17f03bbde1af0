import { afterEach, expect, it, vi } from 'vitest';
import { bundleOf, type Changes } from '../forms/testing/cases';
import { date, no } from '../model/testing/stored-answers';
import { agedAnswers } from './aged';
import { readCards } from './cards';

afterEach(() => vi.useRealTimers());

function agedOn(year: number, month: number, day: number, changes: Changes = {}, sponsorIsCitizen = false): string[] {
  vi.useFakeTimers({ now: new Date(year, month - 1, day), toFake: ['Date'] });
  const bundle = bundleOf({ TravelAuthComponent: { yesNoTravel: no }, ...changes }, { sponsorIsCitizen });
  return agedAnswers(readCards(bundle), bundle).map(({ words }) => words.replace(/:.*/, ''));
}

it('tells what has aged a day after tax day, and fourteen months later', () => {
  expect(agedOn(2027, 1, 1)).toEqual([]);
  expect(agedOn(2027, 4, 16)).toEqual(['Tax returns']);
  expect(agedOn(2028, 3, 1)).toEqual([
    ...['Last arrival and status', 'Children', "Applicant's work", "Applicant's home", "Sponsor's home"],
    ...['Household', "Sponsor's income", 'Tax returns', "Sponsor's work"],
  ]);
});

const child = (year: number) => ({ childBirthDate: date(year, 3, 1) }) as never;
const job = (end: ReturnType<typeof date>) => ({
  SponsorFiveYearEmploymentComponent: { jobs: [{ employerName: 'A', isCurrentJob: false, jobEndDate: end } as never] },
});

it.each<[string, Changes, string[]]>([
  ['a card that expired last month', { FilingFeePaymentComponent: { ccExpiration: '12/2026' } }, ['Credit card']],
  ['a card that expires this month', { FilingFeePaymentComponent: { ccExpiration: '01/2027' } }, []],
  ['a job that was to end by now', job(date(2026, 12, 1)), ["Sponsor's job"]],
  ['a job that is to end', job(date(2027, 2, 1)), []],
  ['a job that ended long ago', job(date(2024, 2, 1)), []],
  ['a child who has turned 21', { AlienChildrenComponent: { children: [child(2005), child(2012)] } }, ['Household']],
  ['a child who was 21 long before', { AlienChildrenComponent: { children: [child(2000), child(2012)] } }, []],
])('%s', (_, changes, aged) => {
  expect(agedOn(2027, 1, 1, changes)).toEqual(aged);
});

it.each([
  [2020, false],
  [2027, true],
])('a status that ended in %i has aged since the couple answered: %s', (year, hasAged) => {
  const ended = { LastEntryComponent: { currentStatusExpiration: date(year, 2, 1) } };
  expect(agedOn(2028, 3, 1, ended, true).includes('Last arrival and status')).toBe(hasAged);
});
