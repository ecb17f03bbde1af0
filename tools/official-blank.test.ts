import { describe, expect, it } from 'vitest';
import { page4 } from '../app/common/forms/i-130/page-4';
import { asksMore, boxesFit, readFoot } from './official-blank.mjs';

describe('official blanks', () => {
  it.each([
    ['Form I-130 Edition 04/01/24        Page 1 of 12', { form: 'I-130', edition: '04/01/24', pages: 12 }],
    ['Form I-130A   Edition 04/01/24\n   Page 1 of 6', { form: 'I-130A', edition: '04/01/24', pages: 6 }],
    ['Form G-1145 09/26/14 Y        Page 1 of 1', { form: 'G-1145', edition: '09/26/14', pages: 1 }],
    ['Instructions for Form I-130, Page 1 of 12', null],
  ])('are known by their foot: %s', (text, expected) => {
    expect(readFoot(text)).toEqual(expected);
  });

  const scanOf = (moved: number) => {
    const [width, height] = [1275, 1650];
    const pixels = new Uint8Array(width * height).fill(255);
    for (const [, , xs, ys] of page4.boxes) {
      const [left, right] = [xs[0]! >> 1, xs.at(-1)! >> 1];
      const [top, bottom] = [(ys[0]! + moved) >> 1, (ys.at(-1)! + moved) >> 1];
      for (let x = left; x <= right; x++) pixels[top * width + x] = pixels[bottom * width + x] = 0;
      for (let y = top; y <= bottom; y++) pixels[y * width + left] = pixels[y * width + right] = 0;
    }
    return Buffer.concat([Buffer.from(`P5\n${width} ${height}\n255\n`), pixels]);
  };

  it('are taken only where their boxes lie as ours do', () => {
    expect(boxesFit(page4, scanOf(0))).toBe(true);
    expect(boxesFit(page4, scanOf(25))).toBe(false);
  });

  it('are not taken where a question would stay without an answer', () => {
    expect(asksMore(page4, scanOf(0))).toBe(false);
    expect(asksMore({ ...page4, boxes: page4.boxes.slice(0, -1) }, scanOf(0))).toBe(true);
  });
});
