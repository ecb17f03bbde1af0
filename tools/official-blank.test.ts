import { describe, expect, it } from 'vitest';
import { i130 } from '../app/common/forms/i-130';
import { markOf, readFoot } from './official-blank.mjs';
import { misfitsOf } from './official-forms.mjs';

it.each([
  ['Form I-130 Edition 04/01/24        Page 1 of 12', { form: 'I-130', edition: '04/01/24' }],
  ['Form I-130A   Edition 04/01/24\n   Page 1 of 6', { form: 'I-130A', edition: '04/01/24' }],
  ['Form G-1145 09/26/14 Y        Page 1 of 1', { form: 'G-1145', edition: '09/26/14' }],
  ['Instructions for Form I-130, Page 1 of 12', null],
])('an official blank is known by its foot: %s', (text, expected) => {
  expect(readFoot(text)).toEqual(expected);
});

it('a question is known by its words, whatever its number', () => {
  expect(markOf('Part 9. Grounds. 64. Ever a stowaway? Select No.')).toBe(
    markOf('Part 10. Grounds. 7. A. Ever a stowaway?  Select No.'),
  );
  expect(markOf('64. Ever a stowaway? Select No.')).not.toBe(markOf('64. Ever a stowaway? Select Yes.'));
});

describe('an official page is taken only', () => {
  /** The blank as we know it. */
  const pages = () =>
    i130.pages.map(({ boxes, leftOpen = [] }) => [
      ...boxes.map(([, , xs, ys, name]) => ({
        name,
        ...{ left: xs[0]!, right: xs.at(-1)!, top: ys[0]!, bottom: ys.at(-1)! },
      })),
      ...leftOpen.map((name) => ({ name })),
    ]);

  it.each([
    ['with all boxes where ours are', () => {}, []],
    ['without a question of its own', (page: object[]) => page.push({ name: 'Pt4Line99_New=Y' }), [4]],
    ['with every question of ours', (page: object[]) => page.pop(), [4]],
    [
      'with every box at its place',
      (page: { top: number; bottom: number }[]) => {
        page[0]!.top += 35;
        page[0]!.bottom += 35;
      },
      [4],
    ],
  ])('%s', (_, change, misfits) => {
    const blank = pages();
    change(blank[3] as never);
    expect(misfitsOf(i130, { pages: blank })).toEqual(misfits);
  });
});
