import type { Router } from '@angular/router';
import { expect, test, vi } from 'vitest';
import { storeInMemory } from '../store/store-in-memory';
import { PwkSurveyComponent } from './survey';

test('sends what the form holds, hidden answers included, and again after a failure', async () => {
  const store = storeInMemory();
  store.saveCreateAccountInfo('ana@example.com', true, false);
  store.cardStash['PwkSurveyComponent']!.payload!['replyEmail'] = 'no-answer-of-the-form@example.com';
  const submitFeedback = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(null);
  const modal = { open: vi.fn() };
  const card = new PwkSurveyComponent(store, { url: '' } as Router, { submitFeedback } as never, modal as never);
  card.ngOnInit();
  const answers = {
    recommendScore: '2',
    yesNoMoreExplain: { yesNo: null },
    confusingParts: null,
    yesNoBug: { yesNo: false },
    bugList: 'Typed before the answer became No',
    initialConcerns: null,
    otherImprovement: null,
    surveyHowYouFoundOut: { pwkBlog: true, friendRecommendation: null, howYouFoundOutOtherChannels: null },
  };
  card.sessionForm.patchValue(answers);

  card.open({} as never);
  expect(modal.open).toHaveBeenCalled();
  expect(await card.outcome).toBe('failed');
  card.send();
  expect(await card.outcome).toBe('received');
  expect(submitFeedback.mock.calls).toEqual([
    ['ana@example.com', answers],
    ['ana@example.com', answers],
  ]);
});
