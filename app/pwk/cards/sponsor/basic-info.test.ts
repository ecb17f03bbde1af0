import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { SponsorBasicInfoComponent } from './basic-info';

it('offers phone and e-mail to the notification when it is left, and stores nothing after a mere look', () => {
  const store = storeInMemory();
  const notification = store.cardStash['SponsorENotificationComponent']!;
  notification.payload!['emailENote'] = 'kept@example.com';
  notification.dirty = true;
  const card = openCard(SponsorBasicInfoComponent, store);
  card.ngOnDestroy();
  expect(store.cardStash['SponsorBasicInfoComponent']!.dirty).toBe(false);
  expect(store.lastIndex).toBeUndefined();

  card.sessionForm.patchValue({ sponsorMobile: '608 555 0172', sponsorEmail: 'new@example.com' });
  card.ngOnDestroy();
  expect(notification.payload).toMatchObject({ phoneENote: '608 555 0172', emailENote: 'kept@example.com' });
});
