import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { BasicInfoComponent } from './basic-info';

let store = storeInMemory();
beforeEach(() => {
  store = storeInMemory();
});

describe('the age of the applicant', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 21, 15) }));
  afterEach(() => vi.useRealTimers());

  it.each([
    { date: { year: 2008, month: 12, day: 21 }, isOldEnough: true },
    { date: { year: 2008, month: 12, day: 22 }, isOldEnough: false },
    { date: null, isOldEnough: true },
    { date: '12/22/20', isOldEnough: true },
  ])('is judged at every change of the date of birth: $date', ({ date, isOldEnough }) => {
    store.eligibleAlienOverEighteen = !isOldEnough;
    const card = openCard(BasicInfoComponent, store);
    card.sessionForm.controls.birthDate.setValue({ date });
    expect(store.eligibleAlienOverEighteen).toBe(isOldEnough);
    expect(card.showIneligibilityMessage).toBe(!isOldEnough);
  });

  it('is not judged again when the card opens', () => {
    const { birthDate } = openCard(BasicInfoComponent, store).sessionForm.controls;
    birthDate.setValue({ date: { year: 2015, month: 1, day: 1 } });
    const reopened = openCard(BasicInfoComponent, store);
    expect(reopened.sessionForm.value.birthDate).toEqual({ date: { year: 2015, month: 1, day: 1 } });
    expect(reopened.showIneligibilityMessage).toBe(false);
    expect(store.eligibleAlienOverEighteen).toBe(false);
  });
});

it.each([
  { wantsCard: true, consents: false, inUs: true, eligible: false },
  { wantsCard: true, consents: null, inUs: true, eligible: true },
  { wantsCard: true, consents: true, inUs: true, eligible: true },
  { wantsCard: false, consents: false, inUs: true, eligible: true },
  { wantsCard: true, consents: false, inUs: false, eligible: true },
])('a new Social Security card needs the consent: $wantsCard, $consents, $inUs', (answers) => {
  store.alienIsInUs = answers.inUs;
  const { yesNoNewSsnCard, yesNoConsent } = openCard(BasicInfoComponent, store).sessionForm.controls;
  yesNoConsent.setValue({ yesNo: answers.consents });
  yesNoNewSsnCard.setValue({ yesNo: answers.wantsCard });
  expect(store.eligibleSsnConsent).toBe(answers.eligible);
});

it('offers phone and e-mail to the notification when it is left, and stores nothing after a mere look', () => {
  store.saveCreateAccountInfo('ana@example.com', true, false);
  const before = structuredClone(store.cardStash['BasicInfoComponent']);
  const look = openCard(BasicInfoComponent, store);
  expect(look.sessionForm.value.alienEmail).toBe('ana@example.com');
  look.ngOnDestroy();
  expect(store.cardStash['BasicInfoComponent']).toEqual(before);
  expect(store.lastIndex).toBeUndefined();

  const card = openCard(BasicInfoComponent, store);
  card.sessionForm.patchValue({ alienMobile: '608 555 0143', alienEmail: 'new@example.com' });
  card.ngOnDestroy();
  expect(store.cardStash['ENotificationComponent']?.payload).toMatchObject({
    phoneENote: '608 555 0143',
    emailENote: 'ana@example.com',
  });
});
