import { expect, it } from 'vitest';
import { placesOf } from '../../../common/cited-places';
import { isQuestionSetSpec } from './question-list-service';
import { QuestionListTable } from './question-list-table';

it('has all questions of the form, each with its number there', () => {
  const questions = QuestionListTable.questionList.flatMap((section) => section.questions);
  const named = questions.flatMap((entry) => (isQuestionSetSpec(entry) ? entry.subQuestions : entry));
  expect(named.map(({ formItem }) => formItem)).toEqual(placesOf('I-485 Question lists').map((place) => place?.item));
});
