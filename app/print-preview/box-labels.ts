import type { FormId } from '../common/form-registry';
import { formSourceOf } from '../common/forms/form-sources';
import { boxIds } from '../common/forms/page-source';

/** What a screen reader says of each box, as in "Part 2, 10.b-10.i, Mailing Address, 3 of 11". */
export function boxLabels(formName: FormId, pageNum: number): ReadonlyMap<number, string> {
  const labels = new Map<number, string>();
  for (const [part, item, caption, boxes] of formSourceOf(formName).pages[pageNum - 1]?.fields ?? []) {
    const ids = boxIds(boxes);
    ids.forEach((id, index) => {
      const place = ids.length > 1 && `${index + 1} of ${ids.length}`;
      labels.set(id, [part && `Part ${part}`, item, caption, place].filter(Boolean).join(', '));
    });
  }
  return labels;
}
