/** The folder of the pictures that `npm run forms` makes of official blanks; git does not keep them. */
export const officialPictures = 'official-forms';

/** What the foot of a blank's first page says about it. */
export function readFoot(text) {
  const foot = /Form\s+([GI]-\d+A?)\s+(?:Edition\s+)?(\d\d\/\d\d\/\d\d).*?Page\s+1\s+of\s+(\d+)/s.exec(text);
  return foot && { form: foot[1], edition: foot[2], pages: Number(foot[3]) };
}

/** Whether a scanned page has its boxes where ours lie. The scan is a PGM file at 150 dpi. */
export function boxesFit(page, pgm) {
  const { isDark } = readScan(pgm);
  const dark = (x, y, across) => {
    for (let step = -3; step <= 3; step++) {
      if (isDark(Math.round(x / 2) + (across ? step : 0), Math.round(y / 2) + (across ? 0 : step))) return true;
    }
    return false;
  };
  const framed = page.boxes.filter(([, type, , ys]) => type === 'check' || (!page.table && ys.length === 2));
  const fitting = framed.filter(([, , xs, ys]) => {
    const [left, right, top, bottom] = [xs[0], xs.at(-1), ys[0], ys.at(-1)];
    const [middle, centre] = [(top + bottom) / 2, (left + right) / 2 + 9];
    return dark(left, middle, true) && dark(right, middle, true) && dark(centre, top) && dark(centre, bottom);
  });
  return fitting.length >= framed.length * 0.9;
}

/** Whether a scanned page has tick boxes that are none of ours, which would stay without an answer. */
export function asksMore(page, pgm) {
  const ours = page.boxes.flatMap(([, type, xs, ys]) => (type === 'check' ? [[xs[0] / 2, ys[0] / 2]] : []));
  return tickBoxes(readScan(pgm)).some(([x, y]) => !ours.some(([left, top]) => near(x, left, 8) && near(y, top, 8)));
}

/** The corners of all empty squares of the size of a tick box, which is 20 pixels wide in the scan. */
function tickBoxes({ width, height, isDark }) {
  const edges = [];
  for (let y = 0; y < height; y++) {
    for (let x = 0, length = 0; x <= width; x++) {
      if (x < width && isDark(x, y)) length++;
      else {
        if (near(length, 21, 2)) edges.push([x - length, y]);
        length = 0;
      }
    }
  }
  const inside = [5, 10, 15];
  return edges.filter(
    ([left, top]) =>
      edges.some(([x, y]) => near(x, left, 1) && near(y, top + 20, 2)) &&
      inside.every((down) => inside.every((right) => !isDark(left + right, top + down))) &&
      inside.every((down) => [0, 1, 2].some((right) => isDark(left + right, top + down))),
  );
}

const near = (one, other, distance) => Math.abs(one - other) <= distance;

function readScan(pgm) {
  const [head, width, height] = /^P5\s+(\d+)\s+(\d+)\s+\d+\s/.exec(pgm.toString('latin1', 0, 40));
  const isDark = (x, y) => pgm[head.length + y * width + x] < 170;
  return { width: Number(width), height: Number(height), isDark };
}

/** The scan as a page picture. Single boxes are wiped, since some blanks come with a word in them. */
export function pictureOf(page, jpeg) {
  const inside = page.boxes
    .filter(([, type, xs, ys]) => type === 'text' && xs.length + ys.length === 4)
    .map(([, , [left, right], [top, bottom]]) => `M${left + 4} ${top + 4}H${right - 4}V${bottom - 4}H${left + 4}Z`);
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="2550" height="3300" viewBox="0 0 2550 3300">',
    `<image width="2550" height="3300" href="data:image/jpeg;base64,${jpeg.toString('base64')}"/>`,
    `<path d="${inside.join('')}" fill="#fff"/>`,
    '</svg>',
  ].join('\n');
}
