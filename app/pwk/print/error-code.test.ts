import { expect, it } from 'vitest';
import { formatErrorCode } from './error-code';

const read = (code: string) => [...atob(code.replaceAll('\n', ''))].reverse().join('');

it('can be read back', () => {
  expect(formatErrorCode('abc')).toBe('CmNiYQ==');
  const error = Object.assign(new TypeError('no page for Łódź é 😃'), { msg: 'more', stack: 'where' });
  expect(read(formatErrorCode(error))).toBe('TypeError: no page for \\u0141ód\\u017a é \\ud83d\\ude03\nmore\nwhere\n');
  expect(read(formatErrorCode(null))).toBe('null\n');
});

it('stands in lines of 120 characters', () => {
  const lines = formatErrorCode('x'.repeat(186)).split('\n');
  expect(lines.map((line) => line.length)).toEqual([120, 120, 12]);
});
