import { expect, it } from 'vitest';
import { i485 } from '../../../common/forms/i-485';
import { eligibilityQuestions } from '../../forms/mapping/eligibility-questions';
import { isQuestionSetSpec } from './question-list-service';
import { QuestionListTable } from './question-list-table';

it('names each question by its number on the form', () => {
  const landmarks: readonly string[] = [...eligibilityQuestions, 'alien_ever_in_immigration_proceedings'];
  const onForm = i485.pages.flatMap(({ fields }) =>
    fields.flatMap(([part, item, , , type, answer]) => {
      const landmark = typeof answer === 'object' && 'afterNo' in answer ? answer.afterNo : String(answer);
      return part === '9' && type === 'YesNoEntry' && landmarks.includes(landmark) ? [item] : [];
    }),
  );
  const questions = QuestionListTable.questionList.flatMap((section) => section.questions);
  const named = questions.flatMap((entry) => (isQuestionSetSpec(entry) ? entry.subQuestions : entry));
  expect(named.map(({ formItem }) => formItem)).toEqual(onForm);
});
