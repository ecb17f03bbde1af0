import type { PageSource } from '../page-source';

export const page6: PageSource = {
  fields: [
    ['5', '7.a', 'Preparer is no attorney or accredited representative', '0', 'CheckBoxEntry', 'No'],
    ['5', '7.b', 'Preparer is an attorney or accredited representative', '1', 'CheckBoxEntry', 'No'],
    ['5', '7.b', 'Representation extends beyond this application', '2', 'CheckBoxEntry', 'No'],
    ['5', '7.b', 'Representation ends with this application', '3', 'CheckBoxEntry', 'No'],
    ['5', '8.a', "Preparer's Signature", '4', 'TextEntry', 'empty'],
    ['5', '8.b', 'Date of Signature', '5', 'DateEntry', 'empty'],
  ],
  captions: [
    [325, 633, 900, 0],
    [325, 808, 900, 1],
  ],
  boxes: [
    [0, 'check', [255, 295], [605, 645]],
    [1, 'check', [255, 295], [780, 820]],
    [2, 'check', [330, 370], [880, 920]],
    [3, 'check', [530, 570], [880, 920]],
    [4, 'text', [251, 1224], [2051, 2124]],
    [5, 'text', [876, 1224], [2151, 2224]],
  ],
  texts: [
    [159, 274, '12b', 'Part 5. Contact Information, Declaration, and'],
    [159, 334, '12b', 'Signature of the Person Preparing this'],
    [159, 394, '12b', 'Application, If Other Than the Applicant'],
    [159, 454, '12', '(continued)'],
    [159, 552, '12bi', "Preparer's Statement"],
    [150, 637, '10b', '7.a.'],
    [150, 812, '10b', '7.b.'],
    [383, 912, '10', 'extends'],
    [583, 912, '10', 'does not extend beyond the'],
    [325, 966, '10', 'preparation of this application.'],
    [159, 1352, '12bi', "Preparer's Certification"],
    [159, 1952, '12bi', "Preparer's Signature"],
    [250, 2035, '10', "Preparer's Signature"],
    [150, 2037, '10b', '8.a.'],
    [150, 2199, '10b', '8.b.'],
    [250, 2199, '10', 'Date of Signature (mm/dd/yyyy)'],
  ],
  shaded: [
    [150, 225, 1225, 475, 2],
    [150, 500, 1225, 575],
    [150, 1300, 1225, 1375],
    [150, 1900, 1225, 1975],
  ],
  frames: [],
  rules: [
    [150, 150, 2401, 150, 25],
    [150, 175, 2400, 175, 3],
    [147, 3150, 2403, 3150, 6],
  ],
};
