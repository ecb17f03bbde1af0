import type { FormId } from '../../common/form-registry';
import { writtenInMarks, type EntryType } from '../../common/forms/entry-types';
import { FormSources } from '../../common/forms/form-sources';
import { LandmarkNames, type LandmarkName } from '../../common/forms/landmark-names';
import {
  boxIds,
  rectsOf,
  type Answer,
  type AnswerAfterNo,
  type Field,
  type FixedAnswer,
} from '../../common/forms/page-source';

/** One box of one page. */
export interface LandmarkBox {
  readonly type: 'text' | 'check';
  /** In pixels at 300 dpi. */
  readonly width: number;
  readonly pageNum: number;
  readonly formName: FormId;
  readonly id: number;
}

/** One place where a landmark is printed. */
export interface LandmarkOutput {
  readonly formName: FormId;
  readonly pageNum: number;
  /** In the order that the entry type prescribes. */
  readonly boxes: readonly LandmarkBox[];
  readonly entryType: EntryType;
  /** Where a text that finds no room is said to belong, on the additional-information pages. */
  readonly partNumber: string;
  readonly itemNumber: string;
  /** The landmark that is printed here instead when it has an answer. */
  readonly preferred?: LandmarkName;
  /** The landmark whose answer leaves these boxes blank. */
  readonly unless?: LandmarkName;
  /** The box is ticked if the landmark has any answer. */
  readonly isTick?: true;
  /** What the boxes show once the landmark has the answer No; they stay empty until then. */
  readonly afterNo?: AnswerAfterNo;
}

export interface LandmarkTable {
  readonly pageNames: readonly string[];
  readonly pageBoxCounts: Readonly<Record<string, number>>;
  readonly landmarks: Readonly<Record<LandmarkName, { readonly outputs: readonly LandmarkOutput[] }>>;
  readonly staticTextBoxes: readonly { readonly box: LandmarkBox; readonly content: string }[];
  readonly filledCheckBoxes: readonly LandmarkBox[];
  readonly unusedTextBoxes: readonly LandmarkBox[];
  readonly unusedTextBoxGroups: readonly (readonly LandmarkBox[])[];
}

function landmarkOf(answer: Answer) {
  if (answer instanceof Array) return { landmark: answer[1], preferred: answer[0] };
  if (typeof answer === 'object' && 'afterNo' in answer) return { landmark: answer.afterNo, afterNo: answer.answer };
  if (typeof answer === 'object' && 'tickedWith' in answer)
    return { landmark: answer.tickedWith, isTick: true } as const;
  return typeof answer === 'object' && 'landmark' in answer ? answer : { landmark: answer };
}

function buildLandmarkTable(): LandmarkTable {
  const pageBoxCounts: Record<string, number> = {};
  const landmarks = Object.fromEntries(
    LandmarkNames.map((name) => [name, { outputs: [] as LandmarkOutput[] }]),
  ) as Record<LandmarkName, { outputs: LandmarkOutput[] }>;
  const staticTextBoxes: { box: LandmarkBox; content: string }[] = [];
  const filledCheckBoxes: LandmarkBox[] = [];
  const unusedTextBoxes: LandmarkBox[] = [];
  const unusedTextBoxGroups: LandmarkBox[][] = [];

  const fix = (answer: FixedAnswer, entryType: EntryType, boxes: LandmarkBox[]) => {
    const leaveEmpty = (rest: LandmarkBox[]) => staticTextBoxes.push(...rest.map((box) => ({ box, content: '' })));
    const tick = (index: number) => {
      filledCheckBoxes.push(...boxes.slice(index, index + 1));
      leaveEmpty(boxes.filter((_, position) => position !== index));
    };
    if (answer === 'Yes') tick(0);
    else if (answer === 'No') tick(1);
    else if (answer === 'empty') leaveEmpty(boxes);
    else if (answer === 'N/A') {
      if (entryType === 'YesNoNAEntry') tick(2);
      else if (writtenInMarks.includes(entryType)) unusedTextBoxGroups.push(boxes);
      else {
        const shown = entryType === 'MultiLineEntry' ? boxes.slice(0, 1) : boxes.filter((box) => box.type === 'text');
        unusedTextBoxes.push(...shown);
        leaveEmpty(boxes.filter((box) => !shown.includes(box)));
      }
    } else {
      staticTextBoxes.push({ box: boxes[0]!, content: answer.text });
      leaveEmpty(boxes.slice(1));
    }
  };

  const enter = ([part, item, , ids, entryType, answer]: Field, pageBoxes: LandmarkBox[]) => {
    const boxes = boxIds(ids).map((id) => pageBoxes[id]!);
    const { landmark, ...condition } = landmarkOf(answer);
    if (typeof landmark !== 'string' || !(landmark in landmarks)) {
      fix(landmark as FixedAnswer, entryType, boxes);
      return;
    }
    const { formName, pageNum } = boxes[0]!;
    const place = { formName, pageNum, partNumber: part, itemNumber: item };
    landmarks[landmark as LandmarkName].outputs.push({ ...place, boxes, entryType, ...condition });
  };

  for (const { ids, pages } of FormSources) {
    for (const formName of ids) {
      for (const [index, page] of pages.entries()) {
        const pageNum = index + 1;
        const boxes = rectsOf(page).map(({ id, type, left, right }) => ({
          type,
          width: right - left,
          pageNum,
          formName,
          id,
        }));
        pageBoxCounts[`${formName}-${pageNum}`] = boxes.length;
        for (const field of page.fields) {
          if (field[6]?.some((copy) => formName.endsWith(copy)) ?? true) enter(field, boxes);
        }
      }
    }
  }
  const pageNames = Object.keys(pageBoxCounts).sort();
  return {
    pageNames,
    pageBoxCounts,
    landmarks,
    staticTextBoxes,
    filledCheckBoxes,
    unusedTextBoxes,
    unusedTextBoxGroups,
  };
}

/** Where every answer is printed, and what the other boxes show. */
export const LandmarkTable = buildLandmarkTable();
