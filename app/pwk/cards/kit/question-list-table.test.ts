import { expect, it } from 'vitest';
import { i485 } from '../../../common/forms/i-485';
import { isQuestionSetSpec } from './question-list-service';
import { QuestionListTable } from './question-list-table';

it('names each question by its number on the form', () => {
  const onForm = i485.pages.flatMap(({ fields }) =>
    fields.flatMap(([part, item, , , type, answer]) => {
      const isListed =
        (typeof answer === 'object' && 'afterNo' in answer) || answer === 'alien_ever_in_immigration_proceedings';
      return part === '9' && type === 'YesNoEntry' && isListed ? [item] : [];
    }),
  );
  const questions = QuestionListTable.questionList.flatMap((section) => section.questions);
  const named = questions.flatMap((entry) => (isQuestionSetSpec(entry) ? entry.subQuestions : entry));
  expect(named.map(({ formItem }) => formItem)).toEqual(onForm);
});
