import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { IncomeTestPrereqComponent } from './income-test-prereq';

it('asks anew for what the store has lost, so that the same answer counts again', () => {
  const store = storeInMemory();
  store.householdSize = 2;
  const first = openCard(IncomeTestPrereqComponent, store).sessionForm;
  first.markAsDirty();
  first.controls.yesNoArmy.setValue({ yesNo: false });
  first.controls.sponsorResidentialAddressState.setValue('TX');
  expect(store.isIncomeTestPrereqComplete()).toBe(true);
  expect(store.ws.isEnabled('IncomeTestPrereqComponent')).toBe(false);

  store.resetCard('SponsorResidentialAddressComponent');
  const again = openCard(IncomeTestPrereqComponent, store);
  const { yesNoArmy, sponsorResidentialAddressState } = again.sessionForm.controls;
  expect([again.isInArmy, yesNoArmy.value.yesNo]).toEqual([false, false]);
  expect([again.sponsorState, sponsorResidentialAddressState.value]).toEqual([null, null]);
  sponsorResidentialAddressState.setValue('TX');
  expect(store.isIncomeTestPrereqComplete()).toBe(true);
});
