import { expect, test } from 'vitest';
import { fitOverlayText } from './overlay-text';

/** Every letter is 0.6 of its size wide, three quarters of a point to the pixel. */
const measure = (text: string, size: number) => text.length * size * 0.45;

test.each([
  ['a short text at full size', 'Ana', 174, 18, 15],
  ['a low box at its height', 'Ana', 174, 10, 10],
  ['a long text smaller', 'x'.repeat(30), 174, 18, 12],
  ['a text that is far too long at 5 pixels', 'x'.repeat(300), 174, 18, 5],
  ['a tiny box as it is', 'x'.repeat(300), 174, 4, 4],
])('sets %s', (_, text, width, height, size) => {
  expect(fitOverlayText(text, width, height, measure)).toBe(size);
});
