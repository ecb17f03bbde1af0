import type { ChecklistCategory } from './checklist-rows';
import { passportPhotos, passportPhotosSubmission2LprInUs } from './table/passport-photos';

/** The order here is the order everywhere: on the cards, in the data file and on the letters. */
export const ChecklistTable: readonly ChecklistCategory[] = [passportPhotos, passportPhotosSubmission2LprInUs];
