import { expect, it } from 'vitest';
import { drawPage } from './draw-page';
import { FormSources } from './form-sources';
import type { FormSource } from './page-source';

it('marks every drawn page as a working copy, with all its words', () => {
  for (const form of FormSources) {
    for (const index of form.pages.keys()) expect(drawPage(form, index + 1)).toMatch(/WORKING COPY[^{}]*$/);
  }
});

it('prints our caption within its width, safe for the picture', () => {
  const form: FormSource = {
    ids: ['i-130-2024-b'],
    pretty: 'I-130',
    pages: [
      {
        fields: [['1', '2', 'Names & dates <all> of them', '0-1', 'YesNoEntry', 'Yes']],
        captions: [[250, 1000, 260, 1]],
        boxes: [],
        texts: [],
        shaded: [],
        frames: [],
        rules: [],
      },
    ],
  };
  const lines = [...drawPage(form, 1).matchAll(/<text x="250" y="(\d+)"[^>]*>([^<]*)</g)].map(([, y, text]) => [
    y,
    text,
  ]);
  expect(lines).toEqual([
    ['1000', 'Names &amp; dates'],
    ['1042', '&lt;all&gt; of them'],
  ]);
});
