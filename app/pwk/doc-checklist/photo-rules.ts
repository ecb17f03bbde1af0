/** What the government asks of passport-style photos. */
export const photoRules = {
  perForm: { count: 2, word: 'Two' },
  /** Before the day of filing. */
  takenWithin: '30 days',
  size: '2 by 2 inches (about 5 by 5 cm)',
  paper:
    'The photos must have a white to off-white background, be printed on thin paper with a glossy finish, and be unmounted and unretouched.',
  face: [
    'The full face is seen from the front, on a white to off-white background.',
    'The head is 1 to 1 3/8 inches (25 to 35 mm) high, from the top of the hair to the bottom of the chin.',
    'The eyes are between 1 1/8 and 1 3/8 inches (28 to 35 mm) from the bottom of the photo.',
    "The head is bare, unless the person's religion requires a head covering.",
  ],
  megapixels: 3.5,
};
