import { expect, test } from 'vitest';
import { packPages } from './pack-pages';

test.each([
  ['fills a page before it starts the next', 696, [27, 300, 300, 100], [[0, 1, 2], [3]]],
  ['leaves a page that would be filled to the brim', 648, [300, 300, 48], [[0, 1], [2]]],
  ['gives a block taller than a page one of its own', 648, [100, 700, 100], [[0], [1], [2]]],
])('%s', (_, pageHeight, heights, pages) => {
  expect(packPages(heights, pageHeight)).toEqual(pages);
});
