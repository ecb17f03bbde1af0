import { expect, it } from 'vitest';
import { FormSources } from '../common/forms/form-sources';
import { rectsOf } from '../common/forms/page-source';
import { boxLabels } from './box-labels';

it.each(FormSources.map(({ pretty, ids, pages }) => ({ pretty, id: ids[0]!, pages })))(
  'tells every tick box of the $pretty from its neighbours',
  ({ id, pages }) => {
    const alike = pages.flatMap((page, index) => {
      const labels = boxLabels(id, index + 1);
      const words = rectsOf(page).flatMap((box) =>
        box.type === 'check' ? [labels.get(box.id) ?? `box ${box.id}`] : [],
      );
      return words.filter((label, position) => words.indexOf(label) !== position || / of \d+$|^box/.test(label));
    });
    expect(alike).toEqual([]);
  },
);
