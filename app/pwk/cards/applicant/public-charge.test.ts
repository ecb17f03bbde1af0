import { expect, it } from 'vitest';
import { openCard } from '../kit/testing';
import { PublicCharge2022Component } from './public-charge';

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
