import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { SponsorMailingAddressComponent } from './mailing-address';
import { SponsorResidentialAddressComponent } from './residential-address';

it('measures the sponsor by the guidelines of the place where the addresses say that home is', () => {
  const store = storeInMemory();
  store.sponsorPhysicalAddressIsInUs = false;
  const mail = openCard(SponsorMailingAddressComponent, store).sessionForm.controls.mailingAddress;
  mail.patchValue({ addressTypeDropdown: 'US', usState: 'TX' });
  expect(store.sponsorStateForIncome).toBe('AK');

  const home = openCard(SponsorResidentialAddressComponent, store).sessionForm.controls;
  expect(home.residentialAddress.value.addressTypeDropdown).toBe('foreign');
  home.yesNoMail.setValue({ yesNo: true });
  expect(store.sponsorStateForIncome).toBe('TX');
  mail.patchValue({ addressTypeDropdown: 'foreign' });
  expect(store.sponsorStateForIncome).toBe('AK');
  mail.patchValue({ addressTypeDropdown: 'US' });
  expect(store.sponsorStateForIncome).toBe('TX');

  home.yesNoMail.setValue({ yesNo: false });
  expect(store.sponsorStateForIncome).toBe('AK');
  home.residentialAddress.patchValue({ addressTypeDropdown: 'US', usState: 'WI' });
  expect(store.sponsorStateForIncome).toBe('WI');
});
