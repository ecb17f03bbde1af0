/** Which submission a page serves, by the flags of its route. */
export function assignSubmissionNumber(
  isOnSub1: boolean | undefined,
  isOnSub2: boolean | undefined,
  citizenInUs: boolean,
): 1 | 2 {
  if (citizenInUs) return 1;
  if (isOnSub1 && !isOnSub2) return 1;
  if (isOnSub2 && !isOnSub1) return 2;
  throw new Error('cannot assign submission number');
}
