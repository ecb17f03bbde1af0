import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { CurrentMarriageComponent } from './current-marriage';

const date = (year: number, month: number, day: number) => ({ date: { year, month, day } });
const newYear = date(2024, 1, 1);

it.each([
  { entry: newYear, marriage: date(2024, 3, 31), eligible: false },
  { entry: newYear, marriage: date(2024, 4, 1), eligible: true },
  { entry: newYear, marriage: date(2023, 12, 31), eligible: true },
  { entry: newYear, marriage: date(2024, 1, 10), inUs: false, eligible: true },
  { entry: { date: null }, marriage: newYear, eligible: true },
  // What is no date yet decides nothing.
  { entry: newYear, marriage: { date: '01/' }, was: false, eligible: false },
  { entry: newYear, marriage: { date: null }, was: true, eligible: true },
])('a marriage up to 90 days after the last entry is questioned: %o', ({ entry, marriage, eligible, ...more }) => {
  const store = storeInMemory();
  store.alienIsInUs = more.inUs ?? true;
  store.eligible90DayRule = more.was ?? !eligible;
  store.cardStash['LastEntryComponent']!.payload!['dateOfLastEntry'] = entry;
  openCard(CurrentMarriageComponent, store).sessionForm.controls.dateOfMarriage.setValue(marriage);
  expect(store.eligible90DayRule).toBe(eligible);
});
