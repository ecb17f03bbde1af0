import { importTypeScript } from './import-typescript.mjs';
import { liesAt, markOf, placeOf } from './official-blank.mjs';

const { boxIds } = await importTypeScript('app/common/forms/page-source.ts');

/**
 * Our pages of a form, with all boxes where the new blank has them: each question, and what our drawing shows around it,
 * goes along with its boxes. A question is told by `from`, its page and place among ours. `notes` say what a person has
 * to look at. A new field becomes a box without a question, which the tests complain about.
 */
export function moveBoxes(pages, blankPages) {
  const leftOpen = new Set(pages.flatMap((page) => page.leftOpen ?? []));
  const fields = blankPages.flatMap((page, index) =>
    page.flatMap((field) => (leftOpen.has(field.name) ? [] : [{ ...field, mark: markOf(field.label), page: index }])),
  );
  const rows = pages.flatMap((page, index) =>
    page.boxes.map((row) => ({ page: index, row, names: row[4], mark: row[5] })),
  );
  matchFields(rows, fields);
  const homes = findHomes(pages, blankPages, rows);
  const notes = homes.flatMap((home, index) => (home === index ? [] : [`Page ${index + 1}: was page ${home + 1}.`]));

  const newPages = blankPages.map((page, index) => {
    const open = page.flatMap(({ name }) => (leftOpen.has(name) ? [name] : []));
    const { table } = pages[homes[index]] ?? {};
    return {
      ...{ fields: [], captions: [], boxes: placeBoxes(rows, fields, index, notes) },
      ...(open.length ? { leftOpen: open } : {}),
      ...{ texts: [], arrows: [], shaded: [], frames: [], rules: [], ...(table ? { table } : {}) },
    };
  });
  for (const [index, page] of pages.entries()) {
    const here = { index, home: homes.indexOf(index), rows: rows.filter((one) => one.page === index) };
    moveQuestions(page, newPages, here, notes);
    moveDrawing(page, newPages, here);
  }
  for (const page of newPages) if (page.arrows.length === 0) delete page.arrows;
  return { pages: newPages, notes: notes.sort((one, other) => one.localeCompare(other, 'en', { numeric: true })) };
}

const cellsOf = ([, , xs, ys]) => (xs.length - 1) * (ys.length - 1);

/** The boxes of a new page: those of ours that it has, then the new ones. */
function placeBoxes(rows, fields, index, notes) {
  const boxes = [];
  let next = 0;
  const add = (type, xs, ys, name, mark) => {
    boxes.push([next, type, xs, ys, name, mark]);
    next += cellsOf(boxes.at(-1));
    return boxes.at(-1);
  };
  for (const one of rows.filter(({ found }) => found?.[0].page === index)) {
    const [, type, xs, ys] = one.row;
    const place = placeOf(one.found);
    const edges = liesAt(xs, ys, place) ? [xs, ys] : stretch(type, xs, ys, place);
    const names = one.found.length > 1 ? one.names : one.found[0].name;
    const { mark, label } = one.found[0];
    if (mark !== one.mark) notes.push(`Page ${index + 1}, in other words: ${label}`);
    one.to = { page: index, row: add(type, ...edges, names, mark) };
  }
  const known = new Set(rows.flatMap(({ found = [] }) => found));
  for (const field of fields.filter((each) => each.page === index && !known.has(each))) {
    const { type, left, right, top, bottom, name, label, mark } = field;
    notes.push(`Page ${index + 1}, new: ${label || name}`);
    add(type, [left, right], [top, bottom], name, mark);
  }
  return boxes;
}

const rowOf = (rows, box) => rows.findLast(({ row }) => row[0] <= box);

/** The number that a box has now; several where its area has got more lines after it, none where it is gone. */
function newNumbers({ row, to }, box) {
  if (!to) return [];
  const cell = box - row[0];
  const cells = cellsOf(to.row);
  const isLast = cell === cellsOf(row) - 1;
  return Array.from({ length: isLast ? cells - cell : cell < cells ? 1 : 0 }, (_, more) => to.row[0] + cell + more);
}

function moveQuestions(page, newPages, { index, home, rows }, notes) {
  for (const [place, [part, item, caption, boxes]] of page.fields.entries()) {
    const question = [part && `Part ${part}`, item, caption].filter(Boolean).join(', ');
    const before = boxIds(boxes);
    const first = rowOf(rows, before.find((box) => rowOf(rows, box).to) ?? before[0]);
    if (!first.to) {
      notes.push(`Page ${index + 1} of the old edition, gone: ${question}`);
      continue;
    }
    const to = first.to.page;
    const note = (what) => notes.push(`Page ${to + 1}, ${what}: ${question}`);
    const ids = before.flatMap((box) => {
      const row = rowOf(rows, box);
      return row.to?.page === to ? newNumbers(row, box) : [];
    });
    if (to !== home) note('from another page');
    if (ids.length < before.length) note('has fewer boxes');
    const number = numberOf(item, first);
    if (number === undefined) note(`has another number, see "${first.found[0].label}"`);
    for (const row of new Set(before.map((box) => rowOf(rows, box)))) row.number = number;
    newPages[to].fields.push({
      from: [index, place],
      item: renumber(item, number),
      boxes: rangesOf(ids, boxes),
    });
  }
}

/** Old and new number of an item, where the name and the label of its field agree; undefined where they do not. */
function numberOf(item, { names, found: [{ name, label }] }) {
  const old = /^\d+/.exec(item)?.[0];
  const told = [...label.matchAll(/(?<!Part )\b(\d+)\./g)].map(([, number]) => number);
  if (!old || told.length === 0 || told.includes(old)) return [old, old];
  const line = (text) => Number(/Line(\d+)/.exec(text)?.[1]);
  const shifted = String(Number(old) + line(name) - line(names));
  return told.includes(shifted) ? [old, shifted] : undefined;
}

const renumber = (text, [old, fresh] = []) =>
  old === fresh ? text : text.replace(/\d+/g, (number) => (number === old ? fresh : number));

/**
 * Gives each row of boxes the fields that it has `found`, by the words with which they ask, and by their names where
 * these are new. Numbers do not count: a new question renumbers all that follow it.
 */
function matchFields(rows, fields) {
  const free = new Set(fields);
  const match = (one, found) => {
    one.found = found;
    for (const field of found) free.delete(field);
  };
  const named = ({ names = '' }) => [...free].filter(({ name }) => names.split(' ').includes(name));
  for (const one of rows.filter(({ names }) => names?.includes(' '))) {
    if (named(one).length === one.names.split(' ').length) match(one, named(one));
  }
  const byName = (one, other) =>
    (one.names ?? one.name).localeCompare(other.names ?? other.name, 'en', { numeric: true });
  for (const mark of new Set(rows.flatMap((one) => one.mark ?? []))) {
    const ours = rows.filter((one) => one.mark === mark && !one.found).sort(byName);
    const theirs = [...free].filter((field) => field.mark === mark).sort(byName);
    if (ours.length === theirs.length) ours.forEach((one, index) => match(one, [theirs[index]]));
  }
  for (const one of rows.filter(({ found }) => !found)) if (named(one).length === 1) match(one, named(one));
}

/** Of which of our pages each page of the blank is the new edition: the one with most of its boxes. */
function findHomes(pages, blankPages, rows) {
  const counts = new Map();
  for (const { page, found } of rows) {
    const pair = `${found?.[0].page} ${page}`;
    if (found) counts.set(pair, (counts.get(pair) ?? 0) + 1);
  }
  const homes = blankPages.map(() => -1);
  for (const [pair] of [...counts].sort(([, one], [, other]) => other - one)) {
    const [to, from] = pair.split(' ').map(Number);
    if (homes[to] === -1 && !homes.includes(from)) homes[to] = from;
  }
  const rest = pages.map((_, index) => index).filter((index) => !homes.includes(index));
  return homes.map((home) => (home === -1 ? (rest.shift() ?? -1) : home));
}

/** The edges of our boxes in a field of another place or size. A line more or less is one box more or less. */
function stretch(type, xs, ys, { left, top, right, bottom }) {
  if (type === 'check')
    return [
      [left, right - 1],
      [top, bottom - 1],
    ];
  const lines = ys.length - 1;
  const newLines = lines === 1 ? 1 : Math.round((bottom - top) / ((ys.at(-1) - ys[0]) / lines));
  const between = (from, to, part) => Math.round(from + part * (to - from));
  return [
    xs.map((x) => between(left + 1, right - 1, (x - xs[0]) / (xs.at(-1) - xs[0]))),
    Array.from({ length: newLines + 1 }, (_, line) => between(top + 1, bottom - 1, line / newLines)),
  ];
}

/** '9-11, 3' for the boxes 9, 10, 11 and 3; as it was written before if it says the same. */
function rangesOf(ids, before) {
  if (String(ids) === String(boxIds(before))) return before;
  const ranges = [];
  for (const id of ids) {
    if (ranges.at(-1)?.at(-1) === id - 1) ranges.at(-1).push(id);
    else ranges.push([id]);
  }
  return ranges.map((range) => (range.length > 1 ? `${range[0]}-${range.at(-1)}` : `${range[0]}`)).join(', ');
}

/** All that we draw goes along with the nearest box, on its line or below it. The head and the foot of the page stay. */
function moveDrawing(page, newPages, { home, rows }) {
  const away = (x, y, { row: [, , xs, ys] }) =>
    Math.max(xs[0] - x, x - xs.at(-1), 0) + Math.max(ys[0] - y, 2 * (y - ys.at(-1)), 0);
  const nearest = (x, y, some) =>
    some.reduce((best, one) => (best && away(x, y, best) <= away(x, y, one) ? best : one), undefined);
  const follow = (x, y) => {
    if (y < 200 || y > 3150 || rows.length === 0) return { page: home, right: 0, down: 0 };
    const { row, to } = nearest(x, y, rows);
    return to && { page: to.page, right: to.row[2][0] - row[2][0], down: to.row[3][0] - row[3][0] };
  };
  const put = (kind, to, piece) => newPages[to.page]?.[kind].push(piece);

  for (const [x, y, width, box] of page.captions) {
    const [to, row] = [follow(x, y), rowOf(rows, box)];
    const [number] = newNumbers(row, box);
    if (to && number !== undefined) put('captions', row.to, [x + to.right, y + to.down, width, number]);
  }
  for (const [x, y, style, text] of page.texts) {
    const to = follow(x, y);
    const [item] = /^\d+(?=\.)/.exec(text) ?? [];
    const asks =
      item &&
      nearest(
        x,
        y,
        rows.filter(({ number }) => number?.[0] === item),
      );
    if (to) put('texts', to, [x + to.right, y + to.down, style, renumber(text, asks?.number)]);
  }
  for (const [x, y] of page.arrows ?? []) {
    const to = follow(x, y);
    if (to) put('arrows', to, [x + to.right, y + to.down]);
  }
  for (const kind of ['shaded', 'frames', 'rules']) {
    for (const [x1, y1, x2, y2, ...rest] of page[kind]) {
      const [start, end] = [follow(x1, y1), follow(x2, y2)];
      if (!start && !end) continue;
      const to = start ?? end;
      const other = end?.page === to.page ? end : to;
      const [right, down] = [x1 === x2 ? to.right : other.right, y1 === y2 ? to.down : other.down];
      put(kind, to, [x1 + to.right, y1 + to.down, x2 + right, y2 + down, ...rest]);
    }
  }
}
