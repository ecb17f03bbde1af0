import { colors, mark, paper, sheet, text } from './paper.mjs';

const names = [[['Surname', 'RIVERA']], [['Given Name', 'ELENA']]];
const nameInOneRow = names.flat();
const country = [['Country of Birth', 'Peru']];
const birth = [
  ['Date of Birth', '14 FEB 1992'],
  ['Sex', 'F'],
];
const shortBirth = (category) => [
  ['Birthdate', '02/14/92'],
  ['Category', category],
  ['Sex', 'F'],
];
const aNumber = '000-111-222';
const numberAndCategory = (category) => [
  ['USCIS#', aNumber],
  ['Category', category],
];

const greenCards = [
  {
    note: 'Cards issued since 2017',
    rows: [
      ...names,
      numberAndCategory('IR1'),
      country,
      birth,
      [['Card Expires', '03/14/33']],
      [['Resident Since', '03/14/23']],
    ],
  },
  {
    note: 'Cards issued from 2010 to 2017',
    rows: [
      nameInOneRow,
      numberAndCategory('IR1'),
      country,
      birth,
      [['Card Expires', '03/14/23']],
      [['Resident Since', '03/14/13']],
    ],
  },
  {
    note: 'Cards issued before 2010',
    rows: [
      [['Name', 'RIVERA, ELENA']],
      [['A#', aNumber]],
      shortBirth('IR1'),
      country,
      [['Card Expires', '03/14/18']],
      [['Resident Since', '03/14/08']],
    ],
  },
];
const greenCard = (version, marks) => paper({ title: 'Permanent Resident Card', marks, ...greenCards[version] });

const workPermits = [
  {
    note: 'The current card',
    rows: [
      ...names,
      numberAndCategory('C09'),
      country,
      birth,
      [
        ['Valid From', '05/02/25'],
        ['Card Expires', '05/01/27'],
      ],
    ],
  },
  {
    note: 'An earlier card',
    rows: [[['Name', 'RIVERA, ELENA']], [['A#', aNumber]], shortBirth('C03B'), country, [['Card Expires', '06/30/15']]],
  },
];
const workPermit = (version, marks) =>
  paper({ title: 'Employment Authorization Card', marks, ...workPermits[version] });

const arrivalPrintout = (marks, status = 'B2', until = '2026 September 13') =>
  paper({
    title: 'Most Recent I-94',
    note: 'A printout from the I-94 website',
    photo: false,
    marks,
    rows: [
      [['Admission I-94 Record Number', '123456789A1']],
      [['Most Recent Date of Entry', '2026 March 14']],
      [['Class of Admission', status]],
      [['Admit Until Date', until]],
      [
        ['Last/Surname', 'RIVERA'],
        ['First (Given) Name', 'ELENA'],
      ],
      [
        ['Birth Date', '1992 February 14'],
        ['Country of Citizenship', 'Peru'],
      ],
    ],
  });

const arrivalCard = (marks) =>
  paper({
    title: 'I-94 Departure Record',
    note: 'A paper card, handed out by an officer',
    photo: false,
    marks,
    rows: [
      [['Departure Number', '123456789 01']],
      [
        ['Family Name', 'RIVERA'],
        ['First (Given) Name', 'ELENA'],
      ],
      [
        ['Birth Date', '14 02 92'],
        ['Country of Citizenship', 'Peru'],
      ],
      [['Stamp: Admitted', 'MAR 14 2012']],
      [['Class', 'B2']],
      [['Until', 'SEP 13 2012']],
    ],
  });

const visa = (marks) =>
  paper({
    title: 'Visa',
    marks,
    rows: [
      [
        ['Issuing Post Name', 'LIMA'],
        ['Control Number', '20261234567890'],
      ],
      nameInOneRow,
      [
        ['Passport Number', 'AB1234567'],
        ['Visa Type/Class', 'R  B1/B2'],
      ],
      birth,
      [
        ['Issue Date', '02MAR2026'],
        ['Expiration Date', '01MAR2036'],
      ],
      [
        ['Annotation', ''],
        ['', 'K1234567', 1, colors.red],
      ],
    ],
  });

const certificate = (title) =>
  paper({
    title,
    marks: { 'USCIS Registration No.': 'A-number' },
    rows: [
      [
        ['USCIS Registration No.', `A${aNumber}`, 2],
        ['No.', '12345678', 1, colors.red],
      ],
      [['Name', 'ELENA RIVERA']],
      birth,
      [['Country of Former Nationality', 'Peru']],
    ],
  });

function check() {
  const routing = mark(56, 262, 136, 44, 'Routing number');
  const account = mark(360, 262, 148, 44, 'Account number');
  const rule = (x, y, length) => `<path d="M${x} ${y}h${length}" stroke="${colors.line}" stroke-width="2"/>`;
  const small = { size: 13.5, weight: 500, fill: colors.muted };
  return sheet(
    'Check',
    300,
    [
      text(56, 108, 'Elena Rivera'),
      text(560, 108, 'Date', small),
      rule(600, 110, 140),
      text(56, 160, 'Pay to the order of', small),
      rule(186, 162, 390),
      text(600, 160, '$', { size: 20 }),
      rule(620, 162, 120),
      text(56, 216, 'Memo', small),
      rule(100, 218, 230),
      text(430, 216, 'Signature', small),
      rule(500, 218, 240),
      routing.under,
      account.under,
      text(70, 290, '012345678'),
      text(374, 290, '0001234567'),
      text(690, 290, '1001', { fill: colors.muted }),
      routing.over,
      account.over,
    ].join(''),
    'Left: 9 digits. Right of it: the account number. The last number only counts the checks.',
  );
}

function currentCashValue() {
  const lines = [
    ['Money in the account', '$20,000'],
    ['Taxes for closing it today', '− $3,000'],
    ['Penalty for closing it today', '− $2,000'],
    ['Current cash value', '$15,000'],
  ];
  return sheet(
    'Retirement savings',
    260,
    [
      `<rect x="42" y="234" width="716" height="40" rx="7" fill="${colors.notice}"/>`,
      ...lines.map(([label, amount], index) => {
        const y = 116 + index * 46 + (index === 3 ? 6 : 0);
        const weight = index === 3 ? 700 : 500;
        return text(56, y, label, { weight }) + text(744, y, amount, { weight, anchor: 'end' });
      }),
      `<path d="M56 228h688" stroke="${colors.ink}" stroke-width="2"/>`,
    ].join(''),
  );
}

const theNumber = { 'USCIS#': 'A-number', 'A#': 'A-number' };

/** By file below the page's assets. */
export const sampleDocuments = {
  'account-and-routing-number.png': check(),
  'current-cash-value-calculation.png': currentCashValue(),
  'ead-card-annotations/ead-card-a-number-1.png': workPermit(0, theNumber),
  'ead-card-annotations/ead-card-a-number-2.png': workPermit(1, theNumber),
  'i94-annotations/F1-I-94.png': arrivalPrintout({}, 'F1', 'D/S'),
  'i94-annotations/I-94_Image.png': arrivalPrintout(),
  'i94-annotations/i94-admission-class.jpg': arrivalPrintout({ 'Class of Admission': 'Status' }),
  'i94-annotations/i94-admission-class-paper.jpg': arrivalCard({ Class: 'Status' }),
  'i94-annotations/i94-expiration.png': arrivalPrintout({ 'Admit Until Date': 'Expiration date' }),
  'i94-annotations/i94-expiration-paper.jpg': arrivalCard({ Until: 'Expiration date' }),
  'i94-annotations/i94-number.jpg': arrivalPrintout({ 'Admission I-94 Record Number': 'Record number' }),
  'i94-annotations/i94-number-paper.jpg': arrivalCard({ 'Departure Number': 'Record number' }),
  ...Object.fromEntries(
    greenCards.flatMap((_, index) => [
      [`lpr-card-annotations/permanent-resident-a-num-${index + 1}.png`, greenCard(index, theNumber)],
      [
        `lpr-card-annotations/permanent-resident-class-of-admission-${index + 1}.png`,
        greenCard(index, { Category: 'Class of admission' }),
      ],
      [
        `lpr-card-annotations/permanent-resident-date-of-admission-${index + 1}.png`,
        greenCard(index, { 'Resident Since': 'Date of admission' }),
      ],
    ]),
  ),
  'naturalization-cert-annotations/certificate-of-citizenship-a-num.jpg': certificate('Certificate of Citizenship'),
  'naturalization-cert-annotations/certificate-of-naturalization-a-num.jpg': certificate(
    'Certificate of Naturalization',
  ),
  'original-immigration-docs/EAD_current_Front.jpg': workPermit(0),
  'original-immigration-docs/EAD_previous_Front.jpg': workPermit(1),
  'visa-annotations/Sample-of-U.S-Non-immigrant-visa.jpg': visa(),
  'visa-annotations/visa-number.jpg': visa({ '': 'Visa number' }),
};
