/** Advance widths of Arimo, which are those of Arial, in units of 2048 to the size of the font. */
const letterWidths: Readonly<Record<number, string>> = {
  391: "'",
  455: 'ijlł‘’‚',
  532: '|',
  569: ' \t\u00a0!,./:;I[\\]ftıìíîïĩīĭ',
  597: 'ľ',
  682: '()-`r¡¨´·‐‑“”„',
  684: '{}',
  727: '"',
  748: 'º',
  758: 'ª',
  768: 'ť',
  797: '*',
  819: '°',
  961: '^',
  1024: 'Jcksvxyz',
  1139: '#$0123456789?L_abdeghnopqu¢£¥§«»ðþđħŁŋ–€',
  1196: '+<=>~×',
  1251: 'FTZ¿ßø',
  1259: 'ď',
  1343: 'ơ',
  1366: '&ABEKPSVXYÞ',
  1371: 'ư',
  1479: 'CDHNRUwÐĐĦ',
  1481: 'Ŋ',
  1593: 'GOQØ',
  1706: 'Mm',
  1749: 'Ư',
  1756: 'Ơ',
  1821: '%æ',
  1933: 'Wœ',
  2079: '@',
};
const fullWidth = 2048;

const widthOf = new Map(
  Object.entries(letterWidths).flatMap(([width, letters]) => [...letters].map((letter) => [letter, Number(width)])),
);

function measureLetter(letter: string): number {
  let width = widthOf.get(letter);
  if (width === undefined) {
    // An accent takes no room of its own; writings that the font does not cover are at most this wide.
    width = /^\p{M}/u.test(letter) ? 0 : (widthOf.get(letter.normalize('NFD')[0]!) ?? fullWidth);
    widthOf.set(letter, width);
  }
  return width;
}

/** The width of a text in 12pt Arial, in pixels at 96 to the inch: the same on every machine. */
export function measureBoxTextWidth(text: string): number {
  let width = 0;
  for (const letter of text) width += measureLetter(letter);
  return (width * 16) / fullWidth;
}

/** A box shrinks its typewriter letters until the text fits; at 6 points one is 15 pixels wide, and none reads less. */
export const isLegible = (text: string, boxWidth: number): boolean => [...text].length * 15 <= boxWidth;

/** The longest hyphenated head of a word that leaves 10 pixels of the width free, and the rest of the word. */
export function splitWordToWidth(word: string, width: number): [head: string, rest: string] {
  if (measureBoxTextWidth(word) <= width) return [word, ''];
  const letters = [...word];
  let head = '';
  for (let length = 1; length < letters.length; length += 1) {
    const candidate = letters.slice(0, length).join('') + '-';
    if (measureBoxTextWidth(candidate) > width - 10) return [head, letters.slice(length - 1).join('')];
    head = candidate;
  }
  return [word, ''];
}

const longWord = 10;

/** What goes on the first line, and the rest if there is one. */
function breakLine(line: string, width: number): [first: string, rest: string | null] {
  if (measureBoxTextWidth(line) <= width) return [line, null];
  const words = line.trim().split(/\s+/);
  let first = '';
  for (const [index, word] of words.entries()) {
    const longer = first ? `${first} ${word}` : word;
    if (measureBoxTextWidth(longer) <= width) {
      first = longer;
      continue;
    }
    const [head, tail] =
      word.length > longWord ? splitWordToWidth(word, width - measureBoxTextWidth(first)) : ['', word];
    // A word that would fit but for the blank before it moves on whole.
    const [ending, beginning] = tail ? [head, tail] : ['', word];
    return [[first, ending].filter(Boolean).join(' '), [beginning, ...words.slice(index + 1)].join(' ')];
  }
  return [first, null];
}

/** Breaks lines of text to a width. Null when there are more than `maxLines` of them then. */
export function wrapLines(lines: readonly string[], width: number, maxLines: number): string[] | null {
  const wrapped: string[] = [];
  for (const line of lines) {
    for (let rest: string | null = line; rest !== null;) {
      if (wrapped.length === maxLines) return null;
      const [first, after] = breakLine(rest, width);
      wrapped.push(first);
      rest = after;
    }
  }
  return wrapped;
}
