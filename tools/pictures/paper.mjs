/** Draws a document as plain fields on a white card. Looks like no real document on purpose: no seal, no pattern. */

export const colors = {
  ink: '#17283a',
  muted: '#51626e',
  line: '#d8e0e5',
  paper: '#fff',
  table: '#e8f2f5',
  bar: '#12324a',
  accent: '#d9962f',
  notice: '#fdf6e7',
  red: '#b3261e',
};

const width = 800;
const margin = 28;
const padding = 28;
const rowHeight = 56;

export function text(x, y, content, { size = 18, weight = 600, fill = colors.ink, anchor = 'start' } = {}) {
  const escaped = String(content).replace(/[&<>]/g, (c) => `&#${c.charCodeAt(0)};`);
  return `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${fill}" text-anchor="${anchor}">${escaped}</text>`;
}

/** Frames the place the reader looks for and, given a name, puts it on a tag at the frame's right end. */
export function mark(x, y, w, h, name = '') {
  const width = name.length * 8.4 + 22;
  const tag = `<rect x="${x + w + 8}" y="${y + h / 2 - 14}" width="${width}" height="28" rx="14" fill="${colors.accent}"/>
    ${text(x + w + 8 + width / 2, y + h / 2 + 5, name, { size: 15, weight: 700, anchor: 'middle' })}`;
  return {
    under: `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="7" fill="${colors.notice}"/>`,
    over: `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="7" fill="none" stroke="${colors.accent}" stroke-width="3"/>
      ${name && tag}`,
  };
}

function portrait(x, y, w, h) {
  const middle = x + w / 2;
  return `<clipPath id="photo"><rect x="${x}" y="${y}" width="${w}" height="${h}" rx="8"/></clipPath>
    <g clip-path="url(#photo)" fill="#b5c6cf">
      <rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${colors.table}"/>
      <circle cx="${middle}" cy="${y + h * 0.4}" r="${w * 0.22}"/>
      <ellipse cx="${middle}" cy="${y + h * 1.02}" rx="${w * 0.42}" ry="${h * 0.34}"/>
    </g>`;
}

/** The card under every document, with its name, the word SAMPLE and, below, a line about it. */
export function sheet(title, height, content, note = '') {
  const full = height + 2 * margin + (note ? 30 : 0);
  const right = width - margin;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${full}" viewBox="0 0 ${width} ${full}">
    <rect width="${width}" height="${full}" fill="${colors.table}"/>
    <rect x="${margin}" y="${margin + 3}" width="${width - 2 * margin}" height="${height}" rx="12" fill="#17283a1f"/>
    <rect x="${margin}" y="${margin}" width="${width - 2 * margin}" height="${height}" rx="12" fill="${colors.paper}"/>
    <path d="M${margin} ${margin + 46}v-34a12 12 0 0 1 12-12h${width - 2 * margin - 24}a12 12 0 0 1 12 12v34z" fill="${colors.bar}"/>
    ${text(margin + padding, margin + 30, title, { size: 17, fill: colors.paper })}
    <rect x="${right - 104}" y="${margin + 10}" width="84" height="26" rx="13" fill="${colors.paper}"/>
    ${text(right - 62, margin + 28, 'SAMPLE', { size: 14, weight: 750, anchor: 'middle' })}
    ${content}
    ${note && text(width / 2, full - 18, note, { size: 15, weight: 500, fill: colors.muted, anchor: 'middle' })}
  </svg>`;
}

/**
 * A document made of rows of fields, each field `[label, value, share of the row, color]`.
 * `marks` holds, by label, what the reader calls the fields to frame.
 */
export function paper({ title, rows, marks = {}, photo = true, note }) {
  const top = margin + 46 + 24;
  const left = margin + padding + (photo ? 190 : 0);
  const space = width - margin - padding - left;
  const height = top - margin + rows.length * rowHeight + 4;
  const under = [];
  const over = [];
  rows.forEach((row, index) => {
    const y = top + index * rowHeight;
    const total = row.reduce((sum, [, , share = 1]) => sum + share, 0);
    let x = left;
    for (const [label, value, share = 1, fill = colors.ink] of row) {
      if (label in marks) {
        const frame = mark(x - 10, y - 6, Math.max(label.length * 7.2, value.length * 11.4) + 22, 50, marks[label]);
        under.push(frame.under);
        over.push(frame.over);
      }
      over.push(
        text(x, y + 12, label, { size: 13.5, weight: 500, fill: colors.muted }),
        text(x, y + (label ? 35 : 26), value, { fill }),
      );
      x += (space * share) / total;
    }
  });
  const picture = photo ? portrait(margin + padding, top, 160, Math.min(200, rows.length * rowHeight - 16)) : '';
  return sheet(title, height, [picture, ...under, ...over].join(''), note);
}
