import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { HouseholdSizeComponent } from './household-size';

it.each([
  // The number after a Yes; null while unanswered.
  ['No', 'No', 'No', 2],
  ['3', 'No', '1', 6],
  ['0', '07', 'No', 9],
  ['99', '99', '99', 299],
  ['100', 'No', 'No', null],
  ['-1', 'No', 'No', null],
  ['', 'No', 'No', null],
  ['3', null, 'No', null],
])('with %s children, %s dependents and %s immigrants the size is %s', (children, dependents, immigrants, size) => {
  const store = storeInMemory();
  store.householdSize = 4;
  const { sessionForm } = openCard(HouseholdSizeComponent, store);
  const answer = (given: string | null) => ({ yesNo: given === null ? null : given !== 'No' });
  sessionForm.patchValue({
    yesNoChildren: answer(children),
    numOfChildren: children,
    yesNoDependent: answer(dependents),
    numOfDependents: dependents,
    yesNoImmigrant: answer(immigrants),
    numOfImmigrants: immigrants,
  });
  expect(store.householdSize).toBe(size);
});

it('forgets a count after a No, but not before the card is left', () => {
  const store = storeInMemory();
  const { sessionForm } = openCard(HouseholdSizeComponent, store);
  const { yesNoChildren, numOfChildren } = sessionForm.controls;
  const no = { yesNo: false };
  sessionForm.patchValue({
    yesNoChildren: { yesNo: true },
    numOfChildren: '4',
    yesNoDependent: no,
    yesNoImmigrant: no,
  });
  sessionForm.markAsDirty();
  yesNoChildren.setValue(no);
  expect(store.householdSize).toBe(2);
  yesNoChildren.setValue({ yesNo: true });
  expect([numOfChildren.value, store.householdSize]).toEqual(['4', 6]);
  yesNoChildren.setValue(no);

  const reopened = openCard(HouseholdSizeComponent, store).sessionForm.controls;
  reopened.yesNoChildren.setValue({ yesNo: true });
  expect([reopened.numOfChildren.enabled, reopened.numOfChildren.value]).toEqual([true, null]);
});
