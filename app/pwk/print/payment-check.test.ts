import { afterEach, expect, it, vi } from 'vitest';
import { answerCard, storeInMemory } from '../store/store-in-memory';
import { paymentProblem } from './payment-check';

afterEach(() => void vi.useRealTimers());

it.each([
  [{}, /not chosen/],
  [{ filingFeePaymentMethod: 'PaperCheck' }, /no longer accepts checks/],
  [{ filingFeePaymentMethod: 'ACH' }, null],
  [{ filingFeePaymentMethod: 'CreditCard', ccExpiration: '12/2026' }, /expired in 12\/2026/],
  [{ filingFeePaymentMethod: 'CreditCard', ccExpiration: '02/2027' }, /expires in 02\/2027/],
  [{ filingFeePaymentMethod: 'CreditCard', ccExpiration: '03/2027' }, null],
])('on January 15, 2027, a payment with %j: %s', (answers, problem) => {
  vi.useFakeTimers({ now: new Date(2027, 0, 15) });
  const store = storeInMemory();
  answerCard(store, 'FilingFeePaymentComponent', answers);
  expect(paymentProblem(store)).toEqual(problem && expect.stringMatching(problem));
});
