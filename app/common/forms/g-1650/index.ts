import { FormRegistry } from '../../form-registry';
import type { FormSource } from '../page-source';
import { page1 } from './page-1';

export const g1650: FormSource = {
  ids: [
    FormRegistry.g1650_for_i130.id,
    FormRegistry.g1650_for_i131.id,
    FormRegistry.g1650_for_i485.id,
    FormRegistry.g1650_for_i765.id,
  ],
  pretty: 'G-1650',
  pages: [page1],
};
