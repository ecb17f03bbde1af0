import { beforeEach, expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { validationMessages } from '../kit/validation-messages';
import { HouseholdSizeComponent } from './household-size';
import { IncomeTestComponent } from './income-test';
import { IncomeTestPrereqComponent } from './income-test-prereq';

let store = storeInMemory();
beforeEach(() => {
  store = storeInMemory();
});

function supportChildren(count: number): void {
  openCard(HouseholdSizeComponent, store).sessionForm.patchValue({
    yesNoChildren: { yesNo: count > 0 },
    numOfChildren: String(count),
    yesNoDependent: { yesNo: false },
    yesNoImmigrant: { yesNo: false },
  });
}

it.each([
  // state, on active duty, children, minimum
  ['TX', false, 0, 27_050],
  ['TX', true, 0, 21_640],
  ['TX', false, 7, 76_750],
  ['TX', true, 7, 61_400],
  ['AK', false, 0, 33_813],
  ['AK', true, 0, 27_050],
  ['AK', false, 7, 95_938],
  ['AK', true, 7, 76_750],
  ['HI', false, 0, 31_113],
  ['HI', true, 0, 24_890],
  ['HI', false, 7, 88_251],
  ['HI', true, 7, 70_600],
])('in %s, on active duty %s, with %s children the sponsor needs %s dollars', (state, activeDuty, children, needed) => {
  supportChildren(children);
  const missing = openCard(IncomeTestPrereqComponent, store).sessionForm.controls;
  missing.yesNoArmy.setValue({ yesNo: activeDuty });
  missing.sponsorResidentialAddressState.setValue(state);

  const { amountOfIncome } = openCard(IncomeTestComponent, store).sessionForm.controls;
  amountOfIncome.setValue(String(needed - 1));
  expect(validationMessages(amountOfIncome, true)).toEqual([`The minimum income required is ${needed}.`]);
  amountOfIncome.setValue(String(needed));
  expect(amountOfIncome.valid).toBe(true);
});

it('checks the amount by the answer above it, however it is written', () => {
  supportChildren(0);
  const { yesNoIncome, amountOfIncome } = openCard(IncomeTestComponent, store).sessionForm.controls;
  const complaints = () => Object.keys(amountOfIncome.errors ?? {});
  amountOfIncome.setValue('$45,000');
  expect(complaints()).toEqual([]);
  amountOfIncome.setValue('27,000');
  expect(complaints()).toEqual(['myMinValueValidator']);
  amountOfIncome.setValue('10000');
  yesNoIncome.setValue({ yesNo: false });
  expect(complaints()).toEqual([]);
  yesNoIncome.setValue({ yesNo: true });
  expect(complaints()).toEqual(['myMinValueValidator']);
  amountOfIncome.setValue('');
  expect(complaints()).toEqual(['myRequired']);
});

it('asks again once the household has outgrown the income', () => {
  supportChildren(0);
  openCard(IncomeTestPrereqComponent, store).sessionForm.patchValue({
    yesNoArmy: { yesNo: false },
    sponsorResidentialAddressState: 'TX',
  });
  const answer = { yesNoIncome: { yesNo: true }, amountOfIncome: '30000' };
  store.cardStash['IncomeTestComponent'] = { payload: answer, dirty: true };
  const printed = () => store.toBundle().cardStash['IncomeTestComponent']!.payload;
  expect(printed()).toEqual(answer);

  supportChildren(3);
  const asked = { yesNoIncome: { yesNo: null }, amountOfIncome: '30000' };
  expect(printed()).toEqual(asked);
  expect(openCard(IncomeTestComponent, store).sessionForm.value).toEqual(asked);
});
