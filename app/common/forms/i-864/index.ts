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

export const i864: FormSource = {
  ids: [FormRegistry.i864.id],
  pretty: 'I-864',
  pages: [page1, page2, page3, page4, page5, page6, page7, page8, page9, page10, page11, page12],
};
