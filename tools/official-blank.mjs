/** What the foot of a blank's first page says about it. */
export function readFoot(text) {
  const foot = /Form\s+([GI]-\d+A?)\s+(?:Edition\s+)?(\d\d\/\d\d\/\d\d).*?Page\s+1\s+of\s+(\d+)/s.exec(text);
  return foot && { form: foot[1], edition: foot[2], pages: Number(foot[3]) };
}

/**
 * Whether a scanned page has its boxes where ours lie. The scan is a PGM file at 150 dpi, in which the frames of the
 * boxes are looked for.
 */
export function boxesFit(page, pgm) {
  const [head, width] = /^P5\s+(\d+)\s+\d+\s+\d+\s/.exec(pgm.toString('latin1', 0, 40));
  const dark = (x, y, across) => {
    for (let step = -3; step <= 3; step++) {
      const [column, row] = [Math.round(x / 2) + (across ? step : 0), Math.round(y / 2) + (across ? 0 : step)];
      if (pgm[head.length + row * width + column] < 170) return true;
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
