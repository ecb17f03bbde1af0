import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { CurrentAddressOutsideUsComponent } from './current-address-outside-us';

it.each([
  // in the U.S., what was typed: may the rest stay empty?
  [true, '', true],
  [true, 'Curitiba', false],
  [false, '', false],
] as const)('in the U.S. %s, city %j: complete %s', (alienIsInUs, foreignCity, isComplete) => {
  const store = storeInMemory();
  store.alienIsInUs = alienIsInUs;
  const { sessionForm } = openCard(CurrentAddressOutsideUsComponent, store);
  sessionForm.patchValue({ currentAddressOutsideUs: { foreignCity } });
  const { currentAddressOutsideUs, yesNoForeignAddressAlphabet } = sessionForm.controls;
  expect([currentAddressOutsideUs.valid, yesNoForeignAddressAlphabet.valid]).toEqual([isComplete, isComplete]);
  expect(store.CurrentAddressOutsideUsComponent.asTree().currentAddressOutsideUs.isComplete).toBe(isComplete);
});
