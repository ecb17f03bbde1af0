import { sheet, text } from './paper.mjs';

const colors = {
  ink: '#17283a',
  bar: '#12324a',
  primary: '#1b6a86',
  light: '#8cc0d1',
  tint: '#e3eff3',
  line: '#c9d6dd',
  paper: '#fff',
  accent: '#d9962f',
  gold: '#f3c56b',
  green: '#2f8159',
  red: '#cf5a4e',
};

const ana = { skin: '#e0a982', hair: '#3b2a25', top: colors.primary, longHair: true };
const ben = { skin: '#f0c8a4', hair: '#7a4a2b', top: colors.accent };

const place = (x, y, content, scale = 1) => `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

/** A drawing on a soft ground, 640 by 400. */
function scene(...content) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="400" viewBox="0 0 640 400">
    <rect width="640" height="400" fill="${colors.paper}"/>
    <path d="M92 214c0-98 94-168 214-172 136-4 246 58 250 162 4 96-96 148-232 150S92 318 92 214z" fill="${colors.tint}"/>
    ${content.join('')}
  </svg>`;
}

/** A small drawing on nothing, 128 by 128. */
const sign = (...content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 128 128">${content.join('')}</svg>`;

/** Head and shoulders; the origin is the middle of the chin. */
function person({ skin, hair, top, longHair }) {
  const back = longHair ? `<path d="M-46-44c0-62 92-62 92 0v62c0 22-92 22-92 0z" fill="${hair}"/>` : '';
  const fringe = longHair
    ? `<path d="M-38-42c2-46 74-46 76 0-22-2-36-12-44-24-6 12-18 22-32 24z" fill="${hair}"/>`
    : `<path d="M-39-38c-6-54 84-56 78 0-6-14-16-20-26-20-14 2-40-2-52 20z" fill="${hair}"/>`;
  return `${back}
    <path d="M-82 104c0-62 30-84 82-84s82 22 82 84z" fill="${top}"/>
    <path d="M-18 8h36v18c0 20-36 20-36 0z" fill="${skin}"/>
    <ellipse cy="-32" rx="38" ry="42" fill="${skin}"/>
    ${fringe}
    <g fill="${colors.ink}"><circle cx="-14" cy="-30" r="3.6"/><circle cx="14" cy="-30" r="3.6"/></g>
    <path d="M-12-12q12 11 24 0" fill="none" stroke="${colors.ink}" stroke-width="3.4" stroke-linecap="round"/>`;
}

const tick = (x, y, size, color = colors.green) =>
  `<path d="M${x - size} ${y}l${size * 0.75} ${size * 0.75} ${size * 1.35}-${size * 1.5}" fill="none" stroke="${color}"
    stroke-width="${size * 0.5}" stroke-linecap="round" stroke-linejoin="round"/>`;

const badge = (x, y, r, content, fill = colors.green) =>
  `<circle cx="${x}" cy="${y}" r="${r + 5}" fill="${colors.paper}"/><circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>${content}`;
const done = (x, y, r = 26) => badge(x, y, r, tick(x, y, r * 0.42, colors.paper));
const numbered = (x, y, number) =>
  badge(
    x,
    y,
    34,
    text(x, y + 14, number, { size: 40, weight: 750, fill: colors.paper, anchor: 'middle' }),
    colors.accent,
  );

const heart = (x, y, size, fill = colors.red) =>
  `<path transform="translate(${x} ${y}) scale(${size / 24})" fill="${fill}"
    d="M0 21C-30 3-22-20-9-20c5 0 8 4 9 7 1-3 4-7 9-7 13 0 21 23-9 41z"/>`;

const lines = (x, y, widths, gap = 20) =>
  widths
    .map((w, i) => `<rect x="${x}" y="${y + i * gap}" width="${w}" height="7" rx="3.5" fill="${colors.line}"/>`)
    .join('');

/** A form: a dark head, then lines. */
const form = (x, y, w, h, turn = 0) =>
  `<g transform="rotate(${turn} ${x + w / 2} ${y + h / 2})">
    <rect x="${x}" y="${y}" width="${w}" height="${h}" rx="8" fill="${colors.paper}" stroke="${colors.line}" stroke-width="3"/>
    <rect x="${x + 18}" y="${y + 20}" width="${w * 0.45}" height="12" rx="6" fill="${colors.primary}"/>
    ${lines(
      x + 18,
      y + 50,
      Array.from({ length: Math.floor((h - 62) / 20) }, (_, i) => (w - 36) * [1, 0.86, 0.94, 0.6][i % 4]),
    )}
  </g>`;

const checklist = (x, y, w, count) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${count * 44 + 56}" rx="12" fill="${colors.bar}"/>
  <rect x="${x + 12}" y="${y + 16}" width="${w - 24}" height="${count * 44 + 28}" rx="6" fill="${colors.paper}"/>
  <rect x="${x + w / 2 - 34}" y="${y - 12}" width="68" height="30" rx="8" fill="${colors.accent}"/>
  ${Array.from({ length: count }, (_, i) => {
    const top = y + 40 + i * 44;
    const box = `<rect x="${x + 30}" y="${top}" width="26" height="26" rx="6" fill="${colors.tint}" stroke="${colors.light}" stroke-width="2.5"/>`;
    return (
      box +
      (i < count - 1 ? tick(x + 42, top + 13, 8) : '') +
      lines(x + 72, top + 9, [(w - 110) * [1, 0.75, 0.9][i % 3]])
    );
  }).join('')}`;

const envelope = (x, y, w) => {
  const h = w * 0.62;
  return `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="10" fill="${colors.gold}"/>
    <path d="M${x + 4} ${y + h - 5}l${w * 0.36}-${h * 0.46}m${w * 0.56} ${h * 0.46}l-${w * 0.36}-${h * 0.46}" stroke="${colors.accent}" stroke-width="4" stroke-linecap="round"/>
    <path d="M${x + 4} ${y + 6}l${w / 2 - 12} ${h * 0.52}q8 7 16 0l${w / 2 - 12}-${h * 0.52}z" fill="${colors.accent}"/>`;
};

const flag = (x, y, fill) =>
  `<path d="M${x} ${y}v-74" stroke="${colors.ink}" stroke-width="5" stroke-linecap="round"/><path d="M${x} ${y - 74}h52l-14 17 14 17h-52z" fill="${fill}"/>`;

const greenCard = (x, y, w) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${w * 0.63}" rx="10" fill="#cfe6d8" stroke="${colors.green}" stroke-width="3"/>
  <rect x="${x + w * 0.08}" y="${y + w * 0.14}" width="${w * 0.26}" height="${w * 0.34}" rx="5" fill="${colors.paper}"/>
  <circle cx="${x + w * 0.21}" cy="${y + w * 0.27}" r="${w * 0.06}" fill="${colors.green}"/>
  <path d="M${x + w * 0.12} ${y + w * 0.48}a${w * 0.09} ${w * 0.11} 0 0 1 ${w * 0.18} 0z" fill="${colors.green}"/>
  ${[0.16, 0.26, 0.36].map((down, i) => `<rect x="${x + w * 0.42}" y="${y + w * down}" width="${w * [0.48, 0.34, 0.42][i]}" height="${w * 0.045}" rx="${w * 0.02}" fill="${colors.green}"/>`).join('')}`;

const house = (x, y) =>
  `<path d="M${x} ${y}v-70l56-46 56 46v70z" fill="${colors.paper}" stroke="${colors.line}" stroke-width="3"/>
  <path d="M${x - 12} ${y - 64}l68-56 68 56" fill="none" stroke="${colors.red}" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>
  <rect x="${x + 42}" y="${y - 42}" width="28" height="42" rx="3" fill="${colors.primary}"/>`;

const bulb = `<path d="M64 14c-24 0-42 18-42 41 0 16 9 25 16 33 4 5 5 9 5 14h42c0-5 1-9 5-14 7-8 16-17 16-33 0-23-18-41-42-41z" fill="${colors.gold}"/>
  <path d="M54 98l-8-38 18 10 18-10-8 38" fill="none" stroke="${colors.accent}" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"/>
  <path d="M46 108h36M52 118h24" stroke="${colors.bar}" stroke-width="7" stroke-linecap="round"/>`;

const magnifier = `<path d="M82 82l32 32" stroke="${colors.bar}" stroke-width="14" stroke-linecap="round"/>
  <circle cx="54" cy="54" r="38" fill="${colors.tint}" stroke="${colors.primary}" stroke-width="10"/>
  <path d="M32 50a24 24 0 0 1 18-18" fill="none" stroke="${colors.paper}" stroke-width="7" stroke-linecap="round"/>`;

const confetti = Array.from({ length: 34 }, (_, i) => {
  const x = 40 + ((i * 83) % 560);
  const y = 18 + ((i * 47) % 150);
  const fill = [colors.accent, colors.primary, colors.red, colors.green, colors.gold][i % 5];
  return `<rect x="${x}" y="${y}" width="14" height="7" rx="2" fill="${fill}" transform="rotate(${i * 37} ${x} ${y})"/>`;
}).join('');

const couple = (y, scale = 1) => place(246, y, person(ana), scale) + place(394, y, person(ben), scale);

const face = (...features) =>
  sign(
    `<circle cx="64" cy="64" r="54" fill="#f9cf5f"/><path d="M64 118a54 54 0 0 0 44-86 54 54 0 0 1-76 76 54 54 0 0 0 32 10z" fill="#eeb844"/>`,
    ...features,
  );
const eyes = `<g fill="${colors.ink}"><ellipse cx="46" cy="54" rx="6" ry="8"/><ellipse cx="82" cy="54" rx="6" ry="8"/></g>`;
const closedEyes = `<path d="M36 56q9-12 18 0M74 56q9-12 18 0" fill="none" stroke="${colors.ink}" stroke-width="5" stroke-linecap="round"/>`;
const smile = `<path d="M42 76q22 24 44 0" fill="none" stroke="${colors.ink}" stroke-width="6" stroke-linecap="round"/>`;
const laugh = `<path d="M38 74h52c0 36-52 36-52 0z" fill="${colors.ink}"/><path d="M48 96q16-10 32 0-16 10-32 0z" fill="${colors.red}"/>`;

const emojis = {
  smile: face(eyes, smile),
  'blush-smile': face(
    closedEyes,
    smile,
    `<g fill="#ef8f6b" opacity=".7"><circle cx="32" cy="74" r="9"/><circle cx="96" cy="74" r="9"/></g>`,
  ),
  angel: face(
    closedEyes,
    smile,
    `<ellipse cx="64" cy="12" rx="34" ry="9" fill="none" stroke="#5fb3cc" stroke-width="6"/>`,
  ),
  cool: face(
    `<path d="M20 44h88v10c0 24-36 24-40 2h-8c-4 22-40 22-40-2z" fill="${colors.ink}"/><path d="M30 50l10 0" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`,
    smile,
  ),
  star: face(
    ...[44, 84].map(
      (x) =>
        `<path transform="translate(${x} 52)" fill="${colors.red}" d="M0-17l5 11 12 1-9 8 3 12-11-6-11 6 3-12-9-8 12-1z"/>`,
    ),
    laugh,
  ),
  'thumb-up': sign(
    `<path d="M46 58l20-42c12 0 17 9 14 21l-4 15h28c9 0 13 8 10 15l-12 38c-2 6-7 9-13 9H46z" fill="#f9cf5f"/>
    <path d="M46 100h50c5 0 9-2 11-6l-3 11c-2 6-7 9-13 9H46z" fill="#eeb844"/><rect x="14" y="54" width="30" height="64" rx="8" fill="${colors.primary}"/>`,
  ),
  strong: sign(
    `<path d="M30 118C14 92 22 52 44 18c10-10 30-6 32 8 1 9-6 15-17 15-4 10-5 20-4 29 20-15 56-6 56 20 0 22-24 32-81 28z" fill="#f9cf5f"/>
    <path d="M30 118c-5-8-8-17-9-26 22 16 60 18 89 2-2 20-28 28-80 24z" fill="#eeb844"/>
    <path d="M56 70q-1 8 3 15M59 41l-13-3" fill="none" stroke="#b9822a" stroke-width="5" stroke-linecap="round"/>`,
  ),
  'ok-hand': sign(
    `<path d="M42 84q-2 32 32 32 32 0 36-34L64 52z" fill="#f9cf5f"/>
    <g fill="none" stroke="#f9cf5f" stroke-width="17" stroke-linecap="round"><path d="M68 70l2-54M86 76l10-52M101 84l15-40"/><circle cx="40" cy="64" r="21"/></g>
    <path d="M76 70l2-20M92 78l4-18M56 84q10 2 14 12" fill="none" stroke="#eeb844" stroke-width="4" stroke-linecap="round"/>`,
  ),
  heart: sign(heart(64, 62, 54)),
  party: sign(
    `<path d="M12 116L44 40l44 44z" fill="${colors.gold}"/><path d="M24 88l16 17M34 64l28 31" stroke="${colors.accent}" stroke-width="9"/>
    <ellipse cx="66" cy="62" rx="31" ry="12" fill="${colors.bar}" transform="rotate(45 66 62)"/>`,
    ...[
      [52, 14, 0, colors.red],
      [76, 24, 30, colors.primary],
      [104, 12, 60, colors.green],
      [96, 42, 10, colors.accent],
      [116, 66, 75, colors.red],
      [100, 88, 40, colors.primary],
    ].map(
      ([x, y, turn, fill]) =>
        `<rect x="${x - 8}" y="${y - 5}" width="16" height="10" rx="3" fill="${fill}" transform="rotate(${turn} ${x} ${y})"/>`,
    ),
  ),
  rainbow: sign(
    ...[colors.red, colors.accent, colors.gold, colors.green, colors.primary].map((color, band) => {
      const radius = 54 - band * 9;
      return `<path d="M${64 - radius} 96a${radius} ${radius} 0 0 1 ${2 * radius} 0" fill="none" stroke="${color}" stroke-width="9.5"/>`;
    }),
  ),
  dismayed: face(eyes, `<path d="M46 98q18-30 36 0z" fill="${colors.ink}"/>`),
  scared: face(
    `<g fill="#fff"><circle cx="45" cy="54" r="14"/><circle cx="83" cy="54" r="14"/></g><g fill="${colors.ink}"><circle cx="45" cy="56" r="5"/><circle cx="83" cy="56" r="5"/></g>`,
    `<ellipse cx="64" cy="92" rx="11" ry="14" fill="${colors.ink}"/><path d="M28 34q10-8 18-8M100 34q-10-8-18-8" fill="none" stroke="${colors.ink}" stroke-width="5" stroke-linecap="round"/>`,
  ),
};

/** A page of the document checklist, with its last item skipped. */
function checklistPage(title, items) {
  const muted = '#51626e';
  const rows = [...items.slice(0, -1), ['+ Add New Item'], items.at(-1)];
  const row = ([name, choice], index) => {
    const y = 118 + index * 56;
    const line = index ? `<path d="M56 ${y - 34}h688" stroke="${colors.line}" stroke-width="1.5"/>` : '';
    if (!choice) return line + text(56, y, name, { size: 16.5, weight: 620, fill: colors.primary });
    const isSkipped = index === items.length;
    const button = `<rect x="548" y="${y - 23}" width="100" height="34" rx="8" fill="${colors.paper}" stroke="#758894" stroke-width="1.5"/>
      ${text(598, y, 'Complete', { size: 15, weight: 620, fill: '#14546b', anchor: 'middle' })}`;
    const box = `<rect x="664" y="${y - 14}" width="18" height="18" rx="4" fill="${isSkipped ? colors.primary : colors.paper}" stroke="#758894" stroke-width="1.5"/>
      ${isSkipped ? tick(672, y - 5, 5, colors.paper) : ''}`;
    return `${line}${text(56, y, name, { size: 16.5, weight: 450, fill: isSkipped ? muted : colors.ink })}
      ${isSkipped ? '' : button}${choice === 'Required' ? '' : box}
      ${text(choice === 'Required' ? 664 : 690, y, choice, { size: 15, weight: 450, fill: muted })}`;
  };
  return sheet(title, rows.length * 56 + 62, rows.map(row).join(''));
}

const wizardHat = [
  `<path d="M64 6c6 34 16 62 34 86H30c18-24 28-52 34-86z" fill="${colors.primary}"/><ellipse cx="64" cy="98" rx="56" ry="16" fill="${colors.bar}"/>
  <path d="M34 86h60l6 9c-20 9-52 9-72 0z" fill="${colors.accent}"/>`,
  ...[
    [62, 44, 1],
    [76, 70, 0.7],
    [48, 70, 0.6],
  ].map(
    ([x, y, size]) =>
      `<path transform="translate(${x} ${y}) scale(${size})" fill="${colors.gold}" d="M0-12l3.5 8 8.500 1-6 6 2 9-8-4-8 4 2-9-6-6 8.500-1z"/>`,
  ),
].join('');

/** By file below the page's assets. */
export const illustrations = {
  // The application's icon (app/icons) for a dark ground.
  'logo/PWK-logo-square-white.png': `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 256 256">
    <rect width="256" height="256" rx="56" fill="#fff"/><path fill="${colors.accent}" d="M138 182h54v18h-54z"/>
    <path fill="${colors.bar}" d="M84 200V60h54c32 0 54 18 54 47s-22 47-54 47h-24v46zm30-70h22c16 0 26-8 26-23s-10-23-26-23h-22z"/></svg>`,
  ...Object.fromEntries(Object.entries(emojis).map(([name, drawing]) => [`icons/emojis/${name}.png`, drawing])),

  'icons/applicant-info.jpg': scene(form(336, 96, 170, 220, 5), place(246, 236, person(ana), 1.15), done(500, 306)),
  'icons/sponsor-info.jpg': scene(house(350, 330), place(240, 236, person(ben), 1.15), heart(492, 178, 24)),
  'icons/document-checklist-art.jpg': scene(form(144, 104, 150, 200, -9), checklist(290, 80, 220, 4)),
  'icons/review-and-print.jpg': scene(
    form(238, 54, 164, 150),
    `<rect x="166" y="176" width="308" height="120" rx="18" fill="${colors.bar}"/><circle cx="440" cy="204" r="7" fill="${colors.gold}"/>
    <rect x="214" y="232" width="212" height="12" rx="6" fill="${colors.ink}"/>`,
    form(230, 238, 180, 108),
    place(396, 246, magnifier, 0.95),
  ),
  'icons/submit.jpg': scene(
    `<path d="M128 262q70-74 140-40" fill="none" stroke="${colors.light}" stroke-width="5" stroke-dasharray="4 14" stroke-linecap="round"/>`,
    form(282, 82, 170, 150, 6),
    envelope(252, 158, 240),
    done(486, 298, 30),
  ),
  'icons/submission-1.jpg': scene(form(230, 74, 180, 170), envelope(196, 152, 248), numbered(446, 154, '1')),
  'icons/submission-2.jpg': scene(greenCard(232, 78, 176), envelope(196, 152, 248), numbered(446, 154, '2')),
  'icons/next-steps.jpg': scene(
    `<path d="M140 324c120 0 60-92 176-92s60-84 170-84" fill="none" stroke="${colors.paper}" stroke-width="30" stroke-linecap="round"/>
    <path d="M140 324c120 0 60-92 176-92s60-84 170-84" fill="none" stroke="${colors.light}" stroke-width="5" stroke-dasharray="16 14"/>`,
    flag(170, 318, colors.primary),
    flag(318, 230, colors.accent),
    flag(478, 146, colors.green),
  ),
  'icons/completion-celebration.png': `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="400" viewBox="0 0 640 400">${confetti}${couple(272, 1.2)}${heart(320, 140, 30)}</svg>`,
  'icons/checkout-light-bulb.jpg': `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128"><rect width="128" height="128" fill="#fff"/>${bulb}</svg>`,
  'icons/checkout-magnifying-glass.jpg': `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128"><rect width="128" height="128" fill="#fff"/>${magnifier}</svg>`,
  'icons/wizard-icon.png': scene(place(186, 48, wizardHat, 2.1), done(446, 300, 30)),

  'document-checklists/document-checklist-example-citizenInUs.JPG': checklistPage('Proof of bona fide marriage', [
    ['Affidavits from others regarding your marriage', 'Skip'],
    ['A copy of a lease showing joint tenancy', 'Skip'],
    ['A copy of documentation showing joint ownership of property', 'Skip'],
  ]),
  'document-checklists/document-checklist-example-otherThreeCases.JPG': checklistPage('Marriage documents', [
    ["A photocopy of Ben and Ana's marriage certificate", 'Required'],
    ['If applicable, a full English translation', 'N/A'],
    ['If applicable, photocopies of prior marriage termination documents', 'N/A'],
  ]),

  // Compiled into the page, so that they show as soon as it does.
  '../inline-images/welcome.jpg': scene(couple(262, 1.25), heart(320, 122, 34)),
  '../inline-images/register.jpg': scene(
    `<rect x="212" y="98" width="216" height="240" rx="18" fill="${colors.bar}"/><rect x="226" y="114" width="188" height="208" rx="8" fill="#fff"/>`,
    place(320, 200, person(ana), 0.62),
    lines(252, 276, [136, 96], 18),
    done(428, 312, 32),
  ),
  '../inline-images/process-overview.jpg': scene(
    form(118, 126, 108, 140, -6),
    envelope(266, 156, 122),
    greenCard(424, 154, 124),
    `<path d="M232 196h18m-8-9 9 9-9 9M394 196h18m-8-9 9 9-9 9" fill="none" stroke="${colors.primary}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`,
    done(540, 234, 18),
  ),
  '../inline-images/step-1-intro.jpg': scene(form(336, 96, 170, 220, 5), place(246, 236, person(ana), 1.15)),
};
