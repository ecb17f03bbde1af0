import { expect, test } from 'vitest';
import { povertyGuidelineIncome } from './poverty-guideline';

const guidelines = {
  AK: { two: 27_050, more: 7_100 },
  HI: { two: 24_890, more: 6_530 },
  other: { two: 21_640, more: 5_680 },
};

test.each([
  ['CA', true, 4, 33_000],
  ['CA', false, 4, 41_250],
  ['AK', false, 2, 33_813],
  ['AK', false, 8, 87_063],
  ['HI', false, 9, 80_088 + 8_163],
  ['HI', true, 10, 77_130],
  ['TX', null, 9, 76_750],
  ['CA', true, 1, null],
  [null, null, null, null],
  ['CA', false, NaN, null],
])('a sponsor in %s, on active duty %s, with %s persons needs %s dollars', (state, military, size, income) => {
  expect(povertyGuidelineIncome(state, military, size, guidelines)).toBe(income);
});
