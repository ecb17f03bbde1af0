import { expect, test, vi } from 'vitest';
import { AnswerValue } from './answer-value';
import { AddressField } from './schema-field';
import { summarizeValue } from './summary-leaf';
import { Address } from './values/address';
import { Atom } from './values/atom';
import { Name } from './values/name';
import { Place } from './values/place';
import { YesNo } from './values/yes-no';

const noAddress = Address.extract(new AddressField().empty);

test.each<[string, AnswerValue | string | number | null, boolean, boolean, string | boolean | null, boolean]>([
  // value, dirty, optional, shown value, has_info
  ['a required empty answer is needed', null, true, false, null, false],
  ['an optional one is in order once the card is edited', '', true, true, null, true],
  ['but not before', '', false, true, null, false],
  ['an empty address counts as an empty answer', noAddress, true, true, null, true],
  ['a yes/no question always wants its answer', new YesNo(null), true, true, null, false],
  ['No is an answer', new YesNo(false), false, false, false, true],
  ['zero is an answer', 0, false, false, '0', true],
  ['a text', new Atom('Reno'), false, false, 'Reno', true],
])('%s', (_title, value, dirty, optional, content, hasInfo) => {
  expect(summarizeValue(value, dirty, true, optional)).toMatchObject({ value: content, has_info: hasInfo });
});

test('the middle name may always be missing', () => {
  const { firstName, middleName, lastName } = summarizeValue(new Name('Ann', '', null), true);
  expect([firstName, middleName, lastName].map((leaf) => leaf.has_info)).toEqual([true, true, false]);
});

test('the text of a leaf lists its flags', () => {
  expect(String(summarizeValue('Reno', true))).toBe('Reno (dirty, displayed, has_info, applicable)');
  expect(String(summarizeValue(null, true, false, true, { applicable: false }))).toBe(
    'null (dirty, hidden, optional, has_info, N/A)',
  );
});

test('a place has no form in a summary', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect(summarizeValue(new Place('Brazil', null, null, null), true)).toBeUndefined();
  expect(error).toHaveBeenCalledWith('fell off end: Place');
  error.mockRestore();
});
