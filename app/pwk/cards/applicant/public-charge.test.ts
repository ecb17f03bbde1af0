import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { PublicCharge2022Component } from './public-charge';

it.each([
  // subject, benefits: eligible by each
  [null, null, [true, true]],
  [true, false, [true, true]],
  [true, true, [true, false]],
  [false, null, [false, true]],
  // The second question is hidden now, its answer still counts.
  [false, true, [false, false]],
] as const)('subject %s, benefits %s: eligible %j', (subject, benefits, flags) => {
  const store = storeInMemory();
  openCard(PublicCharge2022Component, store).sessionForm.patchValue({
    yesNoSubjectToPublicCharge: { yesNo: subject },
    yesNoEverReceivedBenefits: { yesNo: benefits },
  });
  expect([store.eligibleSubjectToPublicCharge, store.eligibleNeverReceivedBenefits]).toEqual(flags);
  expect(store.eligible).toBe(flags.every(Boolean));
});

it('takes a dollar amount, or none', () => {
  const amount =
    openCard(PublicCharge2022Component).sessionForm.controls.meansTestedPublicBenefits.at(0).controls.mtpbAmount;
  const passes = (text: string) => {
    amount.setValue(text);
    return amount.valid;
  };
  expect(['250', '250.5', '250.55', '250.', '.5', '1,000', '$12', ''].filter((text) => !passes(text))).toEqual([]);
  expect(['12.345', '1,00', '12345678901'].filter(passes)).toEqual([]);
});
