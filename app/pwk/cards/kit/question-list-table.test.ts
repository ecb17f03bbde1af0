import { expect, it } from 'vitest';
import { placesOf } from '../../../common/cited-places';
import { isQuestionSetSpec } from './question-list-service';
import { QuestionListTable } from './question-list-table';

it('has the questions of the form, with the same ones in sets', () => {
  const questions = QuestionListTable.questionList.flatMap((section) => section.questions);
  const inSets = questions.flatMap((entry) =>
    isQuestionSetSpec(entry) ? entry.subQuestions.map((_, index) => 'abcdefghi'[index]) : '',
  );
  const lettersOnForm = placesOf('I-485 Question lists').map((place) => place!.item.split('.')[1] ?? '');
  // A lone "a" is followed by what only a Yes to it asks.
  const isLone = (letter: string, index: number) => letter === 'a' && lettersOnForm[index + 1] !== 'b';
  expect(inSets).toEqual(lettersOnForm.map((letter, index) => (isLone(letter, index) ? '' : letter)));
});
