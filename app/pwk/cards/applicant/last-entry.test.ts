import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { LastEntryComponent } from './last-entry';

let store = storeInMemory();
beforeEach(() => {
  store = storeInMemory();
});

const date = (text: string | null) => {
  const [year = 0, month = 0, day = 0] = text?.split('-').map(Number) ?? [];
  return { date: text && { year, month, day } };
};
function marry(day: string | null): void {
  store.cardStash['CurrentMarriageComponent']!.payload!['dateOfMarriage'] = date(day);
}

it.each([
  { entry: '2023-01-01', marriage: '2023-04-01', eligible: false },
  { entry: '2022-12-31', marriage: '2023-04-01', eligible: true },
  { entry: '2023-04-01', marriage: '2023-04-01', eligible: false },
  { entry: '2023-04-02', marriage: '2023-04-01', eligible: true },
  { entry: '2023-04-01', marriage: null, eligible: true },
  { entry: null, marriage: '2023-04-01', eligible: true },
])('a marriage up to 90 days after the entry is questioned: $entry, $marriage', ({ entry, marriage, eligible }) => {
  marry(marriage);
  store.eligible90DayRule = !eligible;
  openCard(LastEntryComponent, store).sessionForm.controls.dateOfLastEntry.setValue(date(entry));
  expect(store.eligible90DayRule).toBe(eligible);
});

it('judges the 90 days anew when it opens, and nothing else', () => {
  const { dateOfLastEntry, yesNoStatusChange } = openCard(LastEntryComponent, store).sessionForm.controls;
  dateOfLastEntry.markAsDirty();
  dateOfLastEntry.setValue(date('2023-01-01'));
  yesNoStatusChange.setValue({ yesNo: false });
  marry('2023-02-01');
  store.eligibleDiplomat = false;
  openCard(LastEntryComponent, store);
  expect([store.eligible90DayRule, store.eligibleDiplomat]).toEqual([false, false]);
});

describe('less than 90 days after the entry', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 5, 30, 9) }));
  afterEach(() => vi.useRealTimers());

  it.each([
    ['2026-04-01', true],
    ['2026-04-02', false],
    ['2026-07-01', false],
    [null, true],
  ])('the couple is told to think about the day of filing: %s', (entry, isLongAgo) => {
    const card = openCard(LastEntryComponent, store);
    card.sessionForm.controls.dateOfLastEntry.setValue(date(entry));
    expect(card.isMoreThan90DaysSinceLastEntry).toBe(isLongAgo);
  });
});

const ambassador = 'A1 - AMBASSADOR, DIPLOMAT';
it.each([
  { hasChanged: null, i94: ambassador, current: ambassador, eligible: true },
  { hasChanged: false, i94: ambassador, current: '', eligible: false },
  { hasChanged: false, i94: 'N4 - OFFICIALS OF NATO ', current: '', eligible: false },
  { hasChanged: false, i94: 'F1 - STUDENT - ACADEMIC', current: ambassador, eligible: true },
  { hasChanged: true, i94: ambassador, current: 'A1', eligible: true },
  { hasChanged: true, i94: '', current: ambassador, eligible: false },
])('diplomats need more than we cover: $hasChanged, $i94, $current', ({ hasChanged, i94, current, eligible }) => {
  const { sessionForm } = openCard(LastEntryComponent, store);
  sessionForm.patchValue({
    i94ImmigrationStatus: i94,
    currentStatus: current,
    yesNoStatusChange: { yesNo: hasChanged },
  });
  expect(store.eligibleDiplomat).toBe(eligible);
});
