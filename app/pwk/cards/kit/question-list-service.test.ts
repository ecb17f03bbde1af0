import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { QuestionListService, type QuestionSet, type SingleQuestion } from './question-list-service';

it('speaks of the applicant by the name of the moment, which stays text', () => {
  const store = storeInMemory();
  const list = new QuestionListService(store).getQuestionList();
  const [first] = list.getQuestionsBySection(1) as [SingleQuestion];
  const [intentions] = list.getQuestionsBySection(3) as [QuestionSet];
  expect(intentions.lead).toBe('Does Applicant intend to:');

  store.saveScreenQuestionAnswers('$& <b>', 'Bo');
  expect(intentions.lead).toBe('Does $&amp; &lt;b&gt; intend to:');
  expect(first.question).toMatch(/^Has \$&amp; &lt;b&gt; <b>EVER<\/b> /);
  expect(first.note).toBeNull();
});
