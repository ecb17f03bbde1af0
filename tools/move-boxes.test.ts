import { expect, it } from 'vitest';
import type { BoxRow, PageSource } from '../app/common/forms/page-source';
import { moveBoxes } from './move-boxes.mjs';
import { markOf } from './official-blank.mjs';

const field = (name: string, label: string, left: number, top: number, type = 'text') => {
  const [width, height] = type === 'text' ? [602, 75] : [42, 42];
  return { name, label, type, left, top, right: left + width, bottom: top + height };
};
type BlankField = ReturnType<typeof field>;

const name = field('Pt1Line1_Name', 'Part 1. 1. Enter your name.', 400, 600);
const yes = field('Pt1Line2_YN=Y', 'Part 1. 2. Are you married? Select Yes.', 400, 900, 'check');
const no = field('Pt1Line2_YN=N', 'Part 1. 2. Are you married? Select No.', 600, 900, 'check');
const city = field('Pt2Line1_City', 'Part 2. 1. Enter the city.', 400, 600);

const rowOf = ({ name, label, type, left, top, right, bottom }: BlankField, box: number): BoxRow => [
  box,
  type as 'text' | 'check',
  [left, right],
  [top, bottom],
  name,
  markOf(label),
];
const drawing = { captions: [], shaded: [], frames: [], rules: [] };
const ours: PageSource[] = [
  {
    ...drawing,
    fields: [
      ['1', '1', 'Name', '0', 'TextEntry', 'empty'],
      ['1', '2', 'Married?', '1-2', 'YesNoEntry', 'empty'],
    ],
    boxes: [name, yes, no].map(rowOf),
    texts: [
      [300, 640, '10b', '1.'],
      [300, 930, '10b', '2.'],
    ],
  },
  { ...drawing, fields: [['2', '1', 'City', '0', 'TextEntry', 'empty']], boxes: [rowOf(city, 0)], texts: [] },
];

interface Moved {
  pages: (Omit<PageSource, 'fields'> & { fields: { item: string; boxes: string }[] })[];
  notes: string[];
}

/** Each question with the places of its boxes, and the numbers that we draw. */
const move = (blank: BlankField[][]) => {
  const { pages, notes }: Moved = moveBoxes(ours, blank);
  const questions = pages.map(({ fields, boxes }) =>
    fields.map(({ item, boxes: ids }) => `${item} at ${ids}: ${boxes.map((row) => row[3][0])}`),
  );
  return { questions, notes, texts: pages.map(({ texts }) => texts.map(([x, y, , text]) => [x, y, text])) };
};

it('leaves everything where the blank is the same', () => {
  expect(move([[name, yes, no], [city]])).toEqual({
    questions: [['1 at 0: 600,900,900', '2 at 1-2: 600,900,900'], ['1 at 0: 600']],
    notes: [],
    texts: [
      [
        [300, 640, '1.'],
        [300, 930, '2.'],
      ],
      [],
    ],
  });
});

it('follows a question that was renumbered and moved down, and Yes and No that changed sides', () => {
  const [fresh, ...later] = [
    field('Pt1Line2_Alias', 'Part 1. 2. Enter another name.', 400, 900),
    field('Pt1Line3_YN=N', 'Part 1. 3. Are you married? Select No.', 400, 1100, 'check'),
    field('Pt1Line3_YN=Y', 'Part 1. 3. Are you married? Select Yes.', 600, 1100, 'check'),
  ];
  const { pages } = moveBoxes(ours, [[name, fresh!, ...later], [city]]);
  const [, yes, no, added] = pages[0]!.boxes;
  expect([yes![4], yes![2][0], no![4], no![2][0]]).toEqual(['Pt1Line3_YN=Y', 600, 'Pt1Line3_YN=N', 400]);
  expect(added![4]).toBe('Pt1Line2_Alias');
  const { questions, notes, texts } = move([[name, fresh!, ...later], [city]]);
  expect(questions[0]![1]).toMatch(/^3 at 1-2/);
  expect(notes).toEqual(['Page 1, new: Part 1. 2. Enter another name.']);
  expect(texts[0]![1]).toEqual([500, 1130, '3.']);
});

it('follows a page that changed places, and tells what left it, what is gone and what asks in other words', () => {
  const state = { ...city, label: 'Part 2. 1. Enter the city and its state.' };
  const { questions, notes } = move([
    [state, { ...name, top: 1200, bottom: 1275 }],
    [yes, no],
  ]);
  expect(questions).toEqual([['1 at 0: 1201,600', '1 at 1: 1201,600'], ['2 at 0-1: 900,900']]);
  expect(notes).toEqual([
    'Page 1, from another page: Part 1, 1, Name',
    'Page 1, in other words: Part 2. 1. Enter the city and its state.',
    'Page 1: was page 2.',
    'Page 2: was page 1.',
  ]);
  expect(move([[name, yes, no], []]).notes).toEqual(['Page 2 of the old edition, gone: Part 2, 1, City']);
});
