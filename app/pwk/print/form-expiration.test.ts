import { afterEach, expect, it, vi } from 'vitest';
import { FormRegistry } from '../../common/form-registry';
import type { OfficialForms } from '../../common/official-forms';
import { checkFormExpiration } from './form-expiration';

afterEach(() => vi.useRealTimers());

const onPaper: object = { 'I-130A': { edition: '04/01/24', expires: '02/28/2027' } };

const textOn = (now: Date, form: keyof typeof FormRegistry) => {
  vi.useFakeTimers({ now });
  return checkFormExpiration(FormRegistry[form].id, onPaper as OfficialForms)?.replace(/\s+/g, ' ');
};

const expiry = new Date(2027, 1, 28).getTime();
const ninetyDays = 7_776_000_000;

it.each([
  ['more than 90 days before', expiry - ninetyDays - 1, undefined],
  ['90 days before', expiry - ninetyDays, 'Form I-130A will expire on 2/28/2027.'],
  ['in the last moment before the day', expiry - 1, 'Form I-130A will expire on 2/28/2027.'],
  ['from the day on', expiry, 'Form I-130A (Edition Date 4/1/2024) expired on 2/28/2027'],
])('%s, the warning is right', (_, now, text) => {
  const warning = textOn(new Date(now), 'i130a');
  if (text === undefined) expect(warning).toBeUndefined();
  else expect(warning).toContain(text);
});

it('says that expired editions were accepted, except of a working copy', () => {
  vi.useFakeTimers({ now: new Date(2040, 0, 1) });
  const saysSo = (official: object) =>
    checkFormExpiration(FormRegistry.i130.id, official as OfficialForms)?.includes('accepted expired editions');
  expect([saysSo({ 'I-130': {} }), saysSo({})]).toEqual([true, false]);
});

it('never warns of a form without an expiration date', () => {
  expect(textOn(new Date(2040, 0, 1), 'g1450_for_i485')).toBeUndefined();
});
