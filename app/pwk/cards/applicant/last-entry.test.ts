import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { openCard } from '../kit/testing';
import { LastEntryComponent } from './last-entry';

const date = (text: string | null) => {
  const [year = 0, month = 0, day = 0] = text?.split('-').map(Number) ?? [];
  return { date: text && { year, month, day } };
};

describe('less than 90 days after the entry', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 5, 30, 9) }));
  afterEach(() => vi.useRealTimers());

  it.each([
    ['2026-04-01', true],
    ['2026-04-02', false],
    ['2026-07-01', false],
    [null, true],
  ])('the couple is told to think about the day of filing: %s', (entry, isLongAgo) => {
    const card = openCard(LastEntryComponent);
    card.sessionForm.controls.dateOfLastEntry.setValue(date(entry));
    expect(card.isMoreThan90DaysSinceLastEntry).toBe(isLongAgo);
  });
});
