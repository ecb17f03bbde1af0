import type { FilledForms } from '../../common/print-messages';
import type { FormBundle } from './form-bundle';
import { fillForms } from './form-filler';
import { mapBundleToLandmarks } from './mapping/map-bundle-to-landmarks';

/** Every form of a case, filled from its answers. */
export const fillBundle = (bundle: FormBundle): FilledForms => fillForms(mapBundleToLandmarks(bundle));
