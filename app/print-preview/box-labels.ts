import type { FormId } from '../common/form-registry';
import { boxNamesOf } from '../common/forms/entry-types';
import { formSourceOf } from '../common/forms/form-sources';
import { boxIds } from '../common/forms/page-source';

/** The labels that the official form has for its boxes, by page and box. */
type FormLabels = Record<string, Record<string, string>>;
const official = new Map<FormId, FormLabels>();

/** They came with the official pages. Without them our own captions tell what the boxes are. */
export async function loadOfficialLabels(formName: FormId): Promise<void> {
  const { ids, pretty } = formSourceOf(formName);
  if (official.has(formName) || !window.previewBridge.officialForms.includes(pretty)) return;
  const file = await fetch(`pages/labels-${ids[0]}.json`).catch(() => null);
  if (file?.ok) official.set(formName, (await file.json()) as FormLabels);
}

/** What a screen reader says of each box, as in "Part 2, 9, Sex, Male" or "Part 2, 1, A-Number, 3 of 9". */
export function boxLabels(formName: FormId, pageNum: number): ReadonlyMap<number, string> {
  const labels = new Map<number, string>();
  const officialLabels = official.get(formName)?.[pageNum];
  for (const [part, item, caption, boxes, entryType] of formSourceOf(formName).pages[pageNum - 1]?.fields ?? []) {
    const ids = boxIds(boxes);
    const names = boxNamesOf(entryType);
    ids.forEach((id, index) => {
      const place = ids.length > 1 && !names.length && `${index + 1} of ${ids.length}`;
      const ownWords = [part && `Part ${part}`, item, caption, names[index]];
      labels.set(id, [...(officialLabels?.[id] ? [officialLabels[id]] : ownWords), place].filter(Boolean).join(', '));
    });
  }
  return labels;
}
