import { readFileSync } from 'node:fs';
import { inflateSync } from 'node:zlib';

export interface PrintedPdf {
  /** Width and height of each sheet in points. */
  readonly sheets: readonly string[];
  /** What a reader can search and select, without line breaks. */
  readonly text: string;
}

/** Reads a PDF as the browser prints it. */
export function readPrintedPdf(path: string): PrintedPdf {
  const pdf = readFileSync(path, 'latin1');
  const streams = [...pdf.matchAll(/<<([^>]*\/FlateDecode[^>]*)>>\s*stream\r?\n/g)].map((head) => {
    const start = head.index + head[0].length;
    const length = Number(/\/Length (\d+)/.exec(head[1]!)![1]);
    return inflateSync(Buffer.from(pdf.slice(start, start + length), 'latin1')).toString('latin1');
  });
  const letters = new Map(streams.flatMap(lettersOfFont));
  return {
    sheets: [...pdf.matchAll(/\/Type \/Page\n.*?\/MediaBox \[0 0 (\S+ \S+)\]/gs)].map(([, size]) => size!),
    text: streams
      .flatMap((stream) => [...stream.matchAll(/<(\w+)> Tj/g)])
      .map(([, glyphs]) => glyphs!.replace(/..../g, (glyph) => letters.get(parseInt(glyph, 16)) ?? '?'))
      .join(''),
  };
}

/** Which letter each glyph of a font stands for. */
function lettersOfFont(stream: string): [number, string][] {
  const single = [...stream.matchAll(/^<(\w{4})> <(\w{4})>$/gm)].map((row) => [row[1], row[1], row[2]]);
  const ranges = [...stream.matchAll(/^<(\w{4})> <(\w{4})> <(\w{4})>$/gm)].map((row) => row.slice(1));
  return [...single, ...ranges].flatMap((row) => {
    const [first, last, letter] = row.map((code) => parseInt(code!, 16)) as [number, number, number];
    return Array.from({ length: last - first + 1 }, (_, step): [number, string] => [
      first + step,
      String.fromCharCode(letter + step),
    ]);
  });
}
