import type { PageSource } from '../page-source';
import { otherMeans } from './household';

export const page8: PageSource = {
  fields: [
    ['7', '6', "The immigrant's savings and checking accounts, in all", '0', 'TextEntry', otherMeans],
    ['7', '7', "Net value of the immigrant's real estate, less its mortgages", '1', 'TextEntry', otherMeans],
    ['7', '8', "Value of the immigrant's stocks, bonds, deposits and other assets", '2', 'TextEntry', otherMeans],
    ['7', '9', 'Sum of 6 to 8', '3', 'TextEntry', otherMeans],
    ['7', '10', 'Total of 4, 5 and 9', '4', 'TextEntry', otherMeans],
  ],
  captions: [
    [250, 533, 1731, 0],
    [250, 608, 1731, 1],
    [250, 733, 1731, 2],
    [250, 858, 1731, 3],
    [250, 1033, 1520, 4],
  ],
  boxes: [
    [0, 'text', [2001, 2399], [501, 574], 'P7_Line6_BalanceofAccounts', '7aJu3'],
    [1, 'text', [2001, 2399], [576, 649], 'P7_Line7_RealEstate', '5P9FS'],
    [2, 'text', [2001, 2399], [701, 774], 'P7_Line8_StocksBonds', 'X6LVE'],
    [3, 'text', [2001, 2399], [826, 899], 'P7_Line9_Total', 'RZJpA'],
    [4, 'text', [2001, 2399], [1001, 1074], 'P7_Line10_TotalValueAssets', 'CqFCo'],
  ],
  texts: [
    [150, 1508, '10b', 'What your signature binds you to stands on the official form: read it there before you sign.'],
    [159, 252, '12', '**Part 7. Use of Assets to Supplement Income** (if Applicable) (continued)'],
    [150, 337, '10', '**Assets of the principal sponsored immigrant** (if applicable)'],
    [150, 533, '10b', '6.'],
    [1965, 549, '10', '$'],
    [150, 608, '10b', '7.'],
    [1965, 624, '10', '$'],
    [150, 733, '10b', '8.'],
    [1965, 749, '10', '$'],
    [150, 858, '10b', '9.'],
    [1965, 874, '10', '$'],
    [150, 962, '10b', 'Total Value of Assets'],
    [150, 1033, '10b', '10.'],
    [1775, 1049, '10b', 'TOTAL:'],
    [1965, 1049, '10b', '$'],
    [160, 1202, '12b', "Part 8. Sponsor's Contract, Contact Information, Certification, and Signature"],
    [159, 1402, '12bi', "Sponsor's Contract"],
  ],
  shaded: [
    [150, 200, 2400, 275, 2],
    [151, 1150, 2401, 1225, 2],
    [150, 1350, 2400, 1425],
  ],
  frames: [],
  rules: [
    [150, 150, 2401, 150, 25],
    [150, 175, 2400, 175, 3],
    [2000, 500, 2000, 650, 2],
    [2400, 500, 2400, 650, 2],
    [150, 3152, 2400, 3152, 3],
  ],
};
