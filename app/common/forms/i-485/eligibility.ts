import type { LandmarkName } from '../landmark-names';
import type { Answer } from '../page-source';

/** A card asks once for a whole list of these questions: only a No to the list answers each of them. */
const noAfter = (landmark: LandmarkName): Answer => ({ afterNo: landmark, answer: 'No' });

export const no1 = noAfter('alien_question_list_1');
export const no2 = noAfter('alien_question_list_2');
export const no3 = noAfter('alien_question_list_3');
export const no5 = noAfter('alien_question_list_5');
export const no6 = noAfter('alien_question_list_6');
export const no7 = noAfter('alien_question_list_7');
