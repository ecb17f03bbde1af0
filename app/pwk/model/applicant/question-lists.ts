import { cardModel } from '../card-model';
import { YesNo } from '../values/yes-no';

/** Each list has one question: whether any answer to the list's own questions is yes. */
const questionListModel = <Name extends string>(card: Name) =>
  cardModel({ card, step: 1, part: 6, rows: { yesNoTheList: { type: YesNo } } });

export class QuestionList1Model extends questionListModel('QuestionList1Component') {}
export class QuestionList2Model extends questionListModel('QuestionList2Component') {}
export class QuestionList3Model extends questionListModel('QuestionList3Component') {}
export class QuestionList4Model extends questionListModel('QuestionList4Component') {}
export class QuestionList5Model extends questionListModel('QuestionList5Component') {}
export class QuestionList6Model extends questionListModel('QuestionList6Component') {}
export class QuestionList7Model extends questionListModel('QuestionList7Component') {}
