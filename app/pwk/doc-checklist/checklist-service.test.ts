import { beforeEach, describe, expect, it } from 'vitest';
import { ChecklistItemState } from './checklist-item';
import { ChecklistService, type ChecklistBundle } from './checklist-service';

const { Incomplete, Complete, Skipped } = ChecklistItemState;

describe('ChecklistService', () => {
  let checklist: ChecklistService;

  beforeEach(() => {
    checklist = new ChecklistService();
  });

  const listed = (key: 'i130' | 'i485') => (checklist.getPayloadForCoverLetter().get(key) ?? []).map(({ ID }) => ID);

  it('brings back a saved checklist, with states that no item claims', () => {
    checklist.addUserDefinedCard('Lease', 'jointActivities');
    checklist.addUserDefinedCard('Photos of us', 'jointActivities');
    checklist.setState('USER_DEFINED_Lease', Complete);
    checklist.setState('sponsorPhoto', Skipped);
    checklist.setState('itemOfAnotherVersion', Complete);
    const saved = JSON.stringify(checklist.toBundle());

    const later = new ChecklistService();
    later.loadBundle(JSON.parse(saved));

    expect(JSON.stringify(later.toBundle())).toBe(saved);
    expect(later.cardByID('USER_DEFINED_Lease')).toMatchObject({ completed: true, createdByUser: true });
    expect(later.cardByID('sponsorPhoto')).toMatchObject({ skipped: true });
  });

  it.each(['userDefinedCards', 'builtInCardState', 'userDefinedCardState'] as const)(
    'keeps what it holds when a saved checklist lacks %s',
    (missing) => {
      checklist.addUserDefinedCard('Lease', 'jointActivities');
      const before = checklist.toBundle();
      const broken: Partial<ChecklistBundle> = new ChecklistService().toBundle();
      delete broken[missing];

      expect(() => checklist.loadBundle(broken as ChecklistBundle)).toThrow();
      expect(checklist.toBundle()).toEqual(before);
    },
  );

  it('keeps an item that is newer than the data file off the letters until its card has been shown', () => {
    const saved = checklist.toBundle();
    delete saved.builtInCardState['sponsorPhoto'];
    checklist.loadBundle(saved);
    expect(listed('i130')).not.toContain('sponsorPhoto');

    expect(checklist.cardByID('sponsorPhoto')?.completed).toBe(false);
    expect(listed('i130')[0]).toBe('sponsorPhoto');
  });

  it('lists open and completed items for the letters, and no skipped ones', () => {
    checklist.setState('sponsorPhoto', Complete);
    checklist.setState('alienPhotosI485', Skipped);
    expect(listed('i130')).toEqual(expect.arrayContaining(['sponsorPhoto', 'alienPhotosI130']));
    expect(listed('i485')).not.toContain('alienPhotosI485');
  });

  it('lets a completed item be skipped, and opens it when the skip is taken back', () => {
    const item = checklist.cardByID('sponsorPhoto')!;
    item.completed = true;
    item.skipped = true;
    expect(item.completed).toBe(false);
    item.skipped = false;
    expect(checklist.getState(item.ID)).toBe(Incomplete);
  });

  it('gives items of the same name one state, and removes them together', () => {
    checklist.addUserDefinedCard('Lease', 'passportPhotos');
    checklist.setState('USER_DEFINED_Lease', Complete);
    checklist.addUserDefinedCard('Lease', 'passportPhotos');
    const cards = checklist.cardsFor('passportPhotos');
    expect(cards.slice(-2).map(({ displayTemplate, completed }) => [displayTemplate, completed])).toEqual([
      ['Lease', false],
      ['Lease', false],
    ]);

    checklist.removeUserDefinedCard('Lease');
    expect(checklist.cardsFor('passportPhotos')).toHaveLength(cards.length - 2);
    expect(checklist.toBundle().userDefinedCardState).toEqual({});
  });
});
