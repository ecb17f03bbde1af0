import { createHash } from 'node:crypto';
import type { BlankField, BlankPage, PrintedText } from './blank';

/** A field with the question that it belongs to. */
export interface AskedField extends BlankField {
  /** Its page, from 0. */
  readonly page: number;
  readonly part: string;
  /** The printed number without letters; empty where the question has none. */
  readonly item: string;
  /**
   * Stands for the printed words of the question and the field's place among them, such as "aqSb41.0", whatever page and
   * number it has. Words such as "Date of Birth" do not tell whose: after a + it stands for the questions before, too.
   */
  readonly mark: string;
}

/** The titles that questions stand under. */
interface Section {
  readonly part: string;
  readonly title: string;
  readonly subtitle: string;
}

interface Question {
  readonly section: Section;
  readonly item: string;
  text: string;
  readonly fields: (BlankField & { readonly page: number })[];
}

type Piece = PrintedText | BlankField;
const isText = (piece: Piece): piece is PrintedText => 'text' in piece;
const isTitle = (piece: Piece): piece is PrintedText =>
  isText(piece) && piece.size >= 11 && /[a-z]{3}/i.test(piece.text);

/** The fields of a form, each with its question. */
export function readQuestions(pages: readonly BlankPage[]): AskedField[] {
  const pieces = pages.map(({ texts, fields }) => [...texts, ...fields].filter(({ top }) => top < 3150));
  const heads = pieces.map((page, index) => page.filter(index ? isRunningHead : isAbove(page.find(isPart))));
  const bodies = pieces.map((page, index) => page.filter((piece) => !heads[index]!.includes(piece)));
  const headQuestions = heads.flatMap((head, index) => findQuestions([head], index));
  return [
    ...headQuestions.flatMap((question) => markFields(question, markOf(question.text))),
    ...markInOrder(findQuestions(bodies)),
  ];
}

const isPart = (piece: Piece) => isTitle(piece) && piece.text.startsWith('Part ');
const isAbove = (first?: Piece) => (piece: Piece) => piece.bottom < (first?.top ?? 0);
const isRunningHead = (piece: Piece) => piece.bottom < 227 && !isTitle(piece);

const markFields = ({ section, item, fields }: Question, mark: string): AskedField[] =>
  fields.map((field, place) => ({ ...field, part: section.part, item, mark: `${mark}.${place}` }));

function markInOrder(questions: readonly Question[]): AskedField[] {
  const known = new Set<string>();
  let introduction = '';
  let before: { section?: Section; mark: string } = { mark: '' };
  return questions.flatMap((question, index) => {
    const { section, fields } = question;
    const text = (section === questions[index - 1]?.section ? introduction : '') + question.text;
    // What is printed between two questions introduces the second one.
    introduction = fields.length ? '' : text;
    if (!fields.length) return [];
    const kinds = fields.map(({ type }) => type[0]).join('');
    const own = markOf(section.title, section.subtitle, withoutNumbers(text, section.part, questions), kinds);
    const isClear = (section !== before.section || tellsItself(text)) && !known.has(own);
    known.add(own);
    before = { section, mark: isClear ? own : `${own}+${markOf(before.mark)}` };
    return markFields(question, before.mark);
  });
}

/** Whether nobody needs the question before it to understand this one. */
const tellsItself = (text: string) => /\?|\byour?\b/i.test(text) && !/^\W*if\b|\babove\b/i.test(text);

/** Lines break elsewhere in another edition: letters and digits alone count. */
const markOf = (...words: string[]): string =>
  createHash('sha256')
    .update(words.map((text) => text.toLowerCase().replace(/[^a-z0-9]/g, '')).join('|'))
    .digest('base64url')
    .slice(0, 6);

/** In place of the numbers of other questions and Parts stand their words. */
function withoutNumbers(text: string, part: string, questions: readonly Question[]): string {
  const wordsOf = (number: string) =>
    markOf(...questions.filter((one) => one.section.part === part && one.item === number).map((one) => one.text));
  const titleOf = (number: string) => questions.find(({ section }) => section.part === number)?.section.title;
  return text
    .replace(/\bItem Numbers?(\W|\d|\b[a-z]\b|\b(and|or|through)\b)+/gi, (numbers) => numbers.replace(/\d+/g, wordsOf))
    .replace(/\bPart (\d+)\./g, (before, number: string) => titleOf(number) ?? before);
}

/** Forms have two columns where nothing goes across the middle. */
const middle = 1290;

/** Those without fields as well. */
function findQuestions(pages: readonly (readonly Piece[])[], firstPage = 0): Question[] {
  const questions: Question[] = [];
  let section: Section = { part: '', title: '', subtitle: '' };
  let titles: PrintedText[] = [];
  const hasColumns = !pages.flat().some(({ left, right }) => left < middle - 35 && right > middle + 10);
  for (const [index, page] of pages.entries()) {
    const columns = [page.filter(({ left }) => left < middle), page.filter(({ left }) => left >= middle)];
    for (const column of hasColumns ? columns : [page]) {
      const margin = Math.min(...column.filter(isText).map(({ left }) => left));
      /** The questions that go on below, from left to right. */
      let open = questions.slice(titles.length ? Infinity : -1).map((question) => ({ question, left: 0 }));
      const begin = (left: number, number?: string) => {
        if (titles.length) section = sectionUnder(titles, section);
        titles = [];
        const last = questions.at(-1);
        const item = number ?? (last?.section === section ? last.item : '');
        questions.push({ section, item, text: '', fields: [] });
        open = [...open.filter((one) => one.left < left - 10), { question: questions.at(-1)!, left }];
      };
      for (const line of linesOf(column)) {
        for (const [place, piece] of line.entries()) {
          if (isTitle(piece)) {
            titles.push(piece);
            open = [];
            continue;
          }
          const item = numberOf(piece, line[place - 1], line[place + 1]);
          if (item || open.length === 0 || (isText(piece) && piece.left < margin + 8)) begin(piece.left, item);
          const { question } = open.findLast(({ left }) => left <= piece.left + 10) ?? open[0]!;
          if (!isText(piece)) question.fields.push({ ...piece, page: firstPage + index });
          else if (!item) question.text += ` ${piece.text}`;
        }
      }
    }
  }
  return questions;
}

/** "Part 2. Information About You (continued)", and below it the title of a section in other letters. */
function sectionUnder(titles: readonly PrintedText[], before: Section): Section {
  const words = (some: readonly PrintedText[]) => {
    const text = some.map((title) => title.text).join(' ');
    return text.replace(/\s*\([^)]*\)/g, '').trim();
  };
  const isFirst = ({ font }: PrintedText) => font === titles[0]!.font;
  const [, part, title] = /^Part (\d+)\. (.*)/.exec(words(titles.filter(isFirst))) ?? [];
  if (!part) return { ...before, subtitle: words(titles) };
  const subtitle = words(titles.filter((one) => !isFirst(one)));
  if (title !== before.title) return { part, title: title!, subtitle };
  return subtitle && subtitle !== before.subtitle ? { ...before, subtitle } : before;
}

/** The number of a question stands apart, unlike one that is mentioned in a sentence. */
function numberOf(piece: Piece, before?: Piece, after?: Piece): string | undefined {
  const [, number] = (isText(piece) && /^(\d+)\.([a-z]\.?)?$/.exec(piece.text)) || [];
  const isApart = (one: Piece, other: Piece) => other.left - one.right > 12;
  return number && after && isApart(piece, after) && (!before || isApart(before, piece)) ? number : undefined;
}

/** From the top, each from left to right. */
function linesOf(pieces: readonly Piece[]): Piece[][] {
  const lines: Piece[][] = [];
  for (const piece of pieces.toSorted((one, other) => one.top - other.top)) {
    const line = lines.at(-1);
    if (line && piece.top - line[0]!.top < 25) line.push(piece);
    else lines.push([piece]);
  }
  return lines.map((line) => line.sort((one, other) => one.left - other.left));
}
