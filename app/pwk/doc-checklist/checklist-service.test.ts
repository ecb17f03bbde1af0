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
    checklist.setState('jointLease', Skipped);
    checklist.setState('itemOfAnotherVersion', Complete);
    const saved = JSON.stringify(checklist.toBundle());

    const later = new ChecklistService();
    later.loadBundle(JSON.parse(saved));

    expect(JSON.stringify(later.toBundle())).toBe(saved);
    expect(later.cardByID('USER_DEFINED_Lease')).toMatchObject({ completed: true, createdByUser: true });
    expect(later.cardByID('jointLease')).toMatchObject({ skipped: true });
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

  it('opens what is newer than the data file, and what has become required since it was skipped', () => {
    const saved = checklist.toBundle();
    delete saved.builtInCardState['sponsorPhoto'];
    saved.builtInCardState['alienPhotosI130'] = Skipped;
    checklist.loadBundle(saved);
    expect(listed('i130').slice(0, 2)).toEqual(['sponsorPhoto', 'alienPhotosI130']);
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

  it('keeps items of the same name apart, on one card and on two', () => {
    for (const category of ['jointActivities', 'jointActivities', 'passportPhotos']) {
      checklist.addUserDefinedCard('Lease', category);
    }
    const [first, second, third] = checklist.__userDefinedCards;
    second!.completed = true;
    expect([first!.completed, second!.completed, third!.completed]).toEqual([false, true, false]);

    checklist.removeUserDefinedCard(first!.ID);
    expect(checklist.__userDefinedCards).toEqual([second, third]);
    expect(second!.completed).toBe(true);
  });

  it('gives items that share an ID in a saved checklist one each, with the mark they had', () => {
    const lease = { ID: 'USER_DEFINED_Lease', display: 'Lease', category: 'jointActivities' };
    const third = { ...lease, ID: 'USER_DEFINED_Lease (2)' };
    const { ID } = lease;
    checklist.loadBundle({
      userDefinedCards: [lease, { ...lease, category: 'passportPhotos' }, third],
      builtInCardState: {},
      userDefinedCardState: { [ID]: Complete, [third.ID]: Skipped },
    });
    const items = checklist.__userDefinedCards;
    expect(items.map((item) => checklist.getState(item.ID))).toEqual([Complete, Complete, Skipped]);
    checklist.removeUserDefinedCard(ID);
    expect(items.slice(1).map((item) => checklist.getState(item.ID))).toEqual([Complete, Skipped]);
  });
});
