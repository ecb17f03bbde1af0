import { needInfo, none, type Line, type Lines } from './summary-data';

export interface ShownLine {
  readonly label: string;
  readonly isQuestion: boolean;
  readonly block?: Lines;
  readonly text?: string;
  /** The text leads to the card. */
  readonly isMissing?: boolean;
}

export const shownLines = (lines: Lines): ShownLine[] => lines.filter(isShown).map(toShown);

const isBlock = (answer: Line[1]): answer is Lines => Array.isArray(answer);

function isShown(line: Line | false): line is Line {
  if (!line) return false;
  const [, answer] = line;
  if (typeof answer === 'string') return true;
  return isBlock(answer) ? answer.some(isShown) : answer.displayed && answer.applicable === true;
}

function toShown([label, answer, look]: Line): ShownLine {
  const line = { label, isQuestion: look === 'question' };
  if (isBlock(answer)) return { ...line, block: answer };
  if (typeof answer === 'string') return { ...line, text: answer, isMissing: answer === needInfo };
  const { value, has_info } = answer;
  if (typeof value === 'boolean') return { ...line, text: value ? 'Yes' : 'No' };
  if (!has_info) return { ...line, text: 'Need Info', isMissing: true };
  return { ...line, text: value?.replaceAll('<br/>', '\n') ?? none };
}
