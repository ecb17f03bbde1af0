import type { FormId } from '../form-registry';
import { g1145 } from './g-1145';
import { g1450 } from './g-1450';
import { g1650 } from './g-1650';
import { i130 } from './i-130';
import { i130a } from './i-130a';
import { i131 } from './i-131';
import { i485 } from './i-485';
import { i765 } from './i-765';
import { i864 } from './i-864';
import type { FormSource } from './page-source';

/** Every blank that the application fills. */
export const FormSources: readonly FormSource[] = [g1145, g1450, g1650, i130, i130a, i131, i485, i765, i864];

export const formSourceOf = (form: FormId): FormSource => FormSources.find(({ ids }) => ids.includes(form))!;
