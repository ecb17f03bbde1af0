import type { FilledForms } from '../../../common/print-messages';
import { fillForms } from '../form-filler';
import { mapBundleToLandmarks } from '../mapping/map-bundle-to-landmarks';
import { cases } from './cases';

export const caseNames = Object.keys(cases) as (keyof typeof cases)[];

/** All forms of a case, as a preview window receives them. */
export const fillCase = (name: keyof typeof cases): FilledForms => fillForms(mapBundleToLandmarks(cases[name], true));
