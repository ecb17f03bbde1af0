import type { LandmarkMapper } from '../landmark-mapper';
import type { Cards } from '../../facts/cards';
import { addRows } from './rows';

/** A card has one answer for each list of questions. */
export function mapEligibilityQuestions(mapper: LandmarkMapper, cards: Cards): void {
  addRows(mapper, {
    alien_question_list_1: cards('QuestionList1').yesNoTheList,
    alien_question_list_2: cards('QuestionList2').yesNoTheList,
    alien_question_list_3: cards('QuestionList3').yesNoTheList,
    alien_question_list_5: cards('QuestionList5').yesNoTheList,
    alien_question_list_6: cards('QuestionList6').yesNoTheList,
    alien_question_list_7: cards('QuestionList7').yesNoTheList,
  });
}
