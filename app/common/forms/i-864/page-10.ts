import type { PageSource } from '../page-source';

export const page10: PageSource = {
  fields: [
    ['8', '6', "Sponsor's Signature", '0', 'TextEntry', 'empty'],
    ['8', '6', 'Date of Signature', '1', 'DateEntry', 'empty'],
  ],
  captions: [],
  boxes: [
    [0, 'text', [252, 1775], [2928, 3001], 'P8_Line9a_ApplicantSignature', 'wrpsnh.0'],
    [1, 'text', [1802, 2399], [2926, 2999], 'P7Line9b_DateofSignature', 'wrpsnh.1'],
  ],
  texts: [
    [159, 252, '12', "**Part 8. Sponsor's Contract, Contact Information, Certification, and Signature** (continued)"],
    [160, 1477, '12bi', "Sponsor's Declaration and Certification"],
    [159, 2827, '12bi', "Sponsor's Signature"],
    [150, 2912, '10b', '6.'],
    [251, 2912, '10', "Sponsor's Signature"],
    [1801, 2912, '10', 'Date of Signature (mm/dd/yyyy)'],
  ],
  shaded: [
    [150, 200, 2400, 275, 2],
    [151, 1425, 2401, 1500],
    [150, 2775, 2400, 2850],
  ],
  frames: [],
  rules: [
    [150, 150, 2401, 150, 25],
    [150, 175, 2400, 175, 3],
    [150, 3152, 2400, 3152, 3],
  ],
};
