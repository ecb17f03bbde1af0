import { expect, test } from 'vitest';
import { povertyGuidelineIncome } from './poverty-guideline';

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
  expect(povertyGuidelineIncome(state, military, size)).toBe(income);
});
