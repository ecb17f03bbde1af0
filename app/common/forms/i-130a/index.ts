import { FormRegistry } from '../../form-registry';
import type { FormSource } from '../page-source';
import { page1 } from './page-1';
import { page2 } from './page-2';
import { page3 } from './page-3';
import { page4 } from './page-4';
import { page5 } from './page-5';
import { page6 } from './page-6';

export const i130a: FormSource = {
  ids: [FormRegistry.i130a.id],
  pretty: 'I-130A',
  pages: [page1, page2, page3, page4, page5, page6],
};
