import type { LandmarkMapper, MappedLandmark } from '../landmark-mapper';
import { cameWithoutAdmission } from './applicant';
import { type Cards, isYes } from './cards';
import { addRows } from './rows';

/** A Yes to one of them is for the pen: which of its questions it answers, and what happened. */
export const eligibilityQuestions: readonly MappedLandmark[] = [
  'alien_question_list_1',
  'alien_question_list_2',
  'alien_question_list_3',
  'alien_question_list_5',
  'alien_question_list_6',
  'alien_question_list_7',
  'alien_ever_worked_without_authorization',
  'alien_ever_violated_status',
  'alien_ever_entered_uninspected',
];

/** A card has one answer for each list of questions. Three of them are asked elsewhere, too, where a Yes outweighs it. */
export function mapEligibilityQuestions(mapper: LandmarkMapper, cards: Cards): void {
  const list1 = cards('QuestionList1').yesNoTheList;
  const list6 = cards('QuestionList6').yesNoTheList;
  const bars = cards('BarsToAdjustment');
  addRows(mapper, {
    alien_question_list_1: list1,
    alien_question_list_2: cards('QuestionList2').yesNoTheList,
    alien_question_list_3: cards('QuestionList3').yesNoTheList,
    alien_question_list_5: cards('QuestionList5').yesNoTheList,
    alien_question_list_6: list6,
    alien_question_list_7: cards('QuestionList7').yesNoTheList,
    alien_ever_worked_without_authorization: isYes(bars.unauthorizedEmployment) || list1,
    alien_ever_violated_status: isYes(bars.violdateStatus) || list1,
    alien_ever_entered_uninspected: isYes(bars.noInspection) || cameWithoutAdmission(cards('LastEntry')) || list6,
  });
}
