import { expect, test } from 'vitest';
import { measureBoxTextWidth, splitWordToWidth, wrapLines } from './text-fitting';

test.each([
  ['iiii', 14.21875],
  ['Wm', 28.4296875],
  // An accent adds nothing, however it is typed; writings without widths of their own take a full letter's room.
  ['é', measureBoxTextWidth('e')],
  ['e\u0301', measureBoxTextWidth('e')],
  ['Nguyễn Hồng Phượng', 160.859375],
  ['Ελευθερία', 72.4921875],
  ['Щербакова Құрманғазы', 177.125],
  ['שלום', 35.1640625],
  ['李', 16],
])('measures %s', (text, width) => {
  expect(measureBoxTextWidth(text)).toBe(width);
});

test.each([
  ['Marketing', 200, 'Marketing', ''],
  ['Unternehmensberatung', 100, 'Unternehm-', 'ensberatung'],
  ['Unternehmensberatung', 12, '', 'Unternehmensberatung'],
])('splits %s at %i pixels', (word, width, head, rest) => {
  expect(splitWordToWidth(word, width)).toEqual([head, rest]);
  if (rest && head) expect(measureBoxTextWidth(head)).toBeLessThanOrEqual(width - 10);
});

const width = measureBoxTextWidth('0123456789 123456789');

test.each([
  ['a line of exactly the width', ['0123456789 123456789'], ['0123456789 123456789']],
  ['a line too wide only by its blanks', ['0123456789     123456789'], ['0123456789 123456789']],
  ['words of ten letters whole', ['12345 0123456789 12345'], ['12345 0123456789', '12345']],
  ['longer words with a hyphen', ['12345 Unternehmensberatung'], ['12345 Unternehmens-', 'beratung']],
  ['a hyphen of their own once', ['12345 Unternehmens-Beratung'], ['12345 Unternehmens-', 'Beratung']],
  ['double names at their hyphen', ['12345 Arceneaux-Robichaud'], ['12345 Arceneaux-', 'Robichaud']],
  ['or a line further down', ['1234567890 Schönburgen-Hartensteiner'], ['1234567890', 'Schönburgen-', 'Hartensteiner']],
  ['addresses and numbers whole', ['12345 ana@example.com A-204118375'], ['12345', 'ana@example.com', 'A-204118375']],
  ['empty lines as lines', ['Ann', '', 'Lee'], ['Ann', '', 'Lee']],
  ['more lines than there are', ['1', '2', '3', '4'], null],
  ['a word that no line can take', ['W'.repeat(10)], null],
])('wraps %s', (_, lines, wrapped) => {
  const narrow = lines[0]!.startsWith('W') ? 40 : width;
  expect(wrapLines(lines, narrow, 3)).toEqual(wrapped);
});
