const faces = [
  '400 16px Arimo',
  '700 16px Arimo',
  '700 16px Cousine',
  "400 16px 'Public Sans Variable'",
  '400 16px Tinos',
  'italic 400 16px Tinos',
  '700 16px Tinos',
  'italic 700 16px Tinos',
];

/** Resolves once every letter of the text can be measured and drawn in the fonts of the pages. */
export const loadFontsFor = (text: string): Promise<unknown> =>
  Promise.allSettled(faces.map((face) => document.fonts.load(face, text)));
