import { FormRegistry } from '../../form-registry';
import type { FormSource } from '../page-source';
import { page1 } from './page-1';

export const g1145: FormSource = {
  ids: [FormRegistry.g1145_alien.id, FormRegistry.g1145_sponsor.id],
  pretty: 'G-1145',
  pages: [page1],
};
