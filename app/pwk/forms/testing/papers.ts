import type { FormId } from '../../../common/form-registry';
import { boxNamesOf, isChoice, writtenInMarks, type EntryType } from '../../../common/forms/entry-types';
import { FormSources, formSourceOf } from '../../../common/forms/form-sources';
import { boxIds, type Field } from '../../../common/forms/page-source';
import type { FilledForms } from '../../../common/print-messages';

const inCells: readonly EntryType[] = [...writtenInMarks, 'PhoneEntry10'];

type Content = string | number | boolean;

/** What the boxes of one question say. */
function answerIn(entryType: EntryType, contents: readonly Content[]): string {
  const options = boxNamesOf(entryType);
  if (isChoice(entryType) && options.length) return options.filter((_, index) => contents[index] === true).join(' | ');
  if (inCells.includes(entryType)) return contents.join('').trim();
  const [street, apartment, suite, floor, ...rest] = contents;
  const unit = apartment ? 'Apt. ' : suite ? 'Ste. ' : floor ? 'Flr. ' : '';
  const words = entryType.includes('Address') ? [street, `${unit}${String(rest[0])}`, ...rest.slice(1)] : contents;
  return words.join(' | ').replace(/[ |]+$/, '');
}

/**
 * These forms as text, a line for each question: "I-485 p14 9.12" is item 12 of Part 9 on page 14. Where forms share a
 * blank, a line that holds for one of them only names it.
 */
export function papersOf({ boxValues, overflowAdditionalInfos }: FilledForms, forms: readonly FormId[]): string[] {
  const values = new Map(boxValues.map((box) => [`${box.formName} ${box.pageNum} ${box.boxID}`, box.value]));
  const lineOn = (form: FormId, page: number, [part, item, caption, boxes, entryType]: Field) => {
    const answer = answerIn(
      entryType,
      boxIds(boxes).map((box) => values.get(`${form} ${page} ${box}`) ?? ''),
    );
    const place = [`p${page}`, [part, item].filter(Boolean).join('.')].filter(Boolean).join(' ');
    if (entryType === 'CheckBoxEntry') return `${place} [${answer ? 'x' : ' '}] ${caption}`;
    return `${place} ${caption}${caption.endsWith('?') ? '' : ':'} ${answer}`.trimEnd();
  };
  const lines = FormSources.flatMap(({ pretty, ids, pages }) => {
    const copies = ids.filter((id) => forms.includes(id));
    return pages.flatMap(({ fields }, index) =>
      fields.flatMap((field) => {
        const asked = copies.filter((id) => field[6]?.some((copy) => id.endsWith(copy)) ?? true);
        const lineOf = (id: FormId) => lineOn(id, index + 1, field);
        return [...new Set(asked.map(lineOf))].map((line) => {
          const those = asked.filter((id) => lineOf(id) === line).map((id) => id.replace(/.*-a-/, ''));
          return `${pretty}${those.length < copies.length ? ` (${those.join(', ')})` : ''} ${line}`;
        });
      }),
    );
  });
  const attached = overflowAdditionalInfos
    .filter(({ formName }) => forms.includes(formName as FormId))
    .map((entry) => {
      const { pretty } = formSourceOf(entry.formName as FormId);
      return `${pretty} attached p${entry.pageNumber} ${entry.partNumber}.${entry.itemNumber}: ${entry.text.join(' | ')}`;
    });
  return [...lines, ...attached];
}
