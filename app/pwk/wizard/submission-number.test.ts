import { expect, it } from 'vitest';
import { assignSubmissionNumber } from './submission-number';

it.each([
  [undefined, undefined, true, 1],
  [true, undefined, false, 1],
  [undefined, true, false, 2],
])('tells which submission a page serves (%s, %s, %s)', (isOnSub1, isOnSub2, citizenInUs, submission) => {
  expect(assignSubmissionNumber(isOnSub1, isOnSub2, citizenInUs)).toBe(submission);
});

it('refuses a page of both submissions', () => {
  expect(() => assignSubmissionNumber(true, true, false)).toThrow('cannot assign submission number');
});
