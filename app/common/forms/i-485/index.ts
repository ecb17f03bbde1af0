import { FormRegistry } from '../../form-registry';
import type { FormSource } from '../page-source';
import { page1 } from './page-1';
import { page2 } from './page-2';
import { page3 } from './page-3';
import { page4 } from './page-4';
import { page5 } from './page-5';
import { page6 } from './page-6';
import { page7 } from './page-7';
import { page8 } from './page-8';
import { page9 } from './page-9';
import { page10 } from './page-10';
import { page11 } from './page-11';
import { page12 } from './page-12';
import { page13 } from './page-13';
import { page14 } from './page-14';
import { page15 } from './page-15';
import { page16 } from './page-16';
import { page17 } from './page-17';
import { page18 } from './page-18';
import { page19 } from './page-19';
import { page20 } from './page-20';
import { page21 } from './page-21';
import { page22 } from './page-22';
import { page23 } from './page-23';
import { page24 } from './page-24';

export const i485: FormSource = {
  ids: [FormRegistry.i485.id],
  pretty: 'I-485',
  pages: [
    page1,
    page2,
    page3,
    page4,
    page5,
    page6,
    page7,
    page8,
    page9,
    page10,
    page11,
    page12,
    page13,
    page14,
    page15,
    page16,
    page17,
    page18,
    page19,
    page20,
    page21,
    page22,
    page23,
    page24,
  ],
};
