import { expect, it } from 'vitest';
import { openCard } from '../kit/testing';
import { storeInMemory } from '../../store/store-in-memory';
import { JVisaComponent } from './j-visa';

const compliance = "Ana's compliance with the foreign residence requirement";
const waiver = 'the waiver/favorable waiver recommendation letter Ana has obtained';

it.each([
  // J visa, complied, waiver, eligible, what is to be explained
  [true, null, null, true, `${compliance} and ${waiver}`],
  [true, false, null, true, `${compliance} and ${waiver}`],
  [true, false, false, false, `${compliance} and ${waiver}`],
  [true, false, true, true, waiver],
  [true, true, false, true, compliance],
  [true, true, true, true, `${compliance} and ${waiver}`],
  [false, false, false, true, undefined],
  [null, false, false, true, undefined],
])('J visa %s, complied %s, waiver %s: eligible %s', (visa, complied, waived, eligible, toExplain) => {
  const store = storeInMemory();
  store.saveScreenQuestionAnswers('Ana', 'Ben');
  const card = openCard(JVisaComponent, store);
  card.sessionForm.patchValue({
    yesNoJVisa: { yesNo: visa },
    yesNoRequirement: { yesNo: complied },
    yesNoWaiver: { yesNo: waived },
  });
  expect(store.eligibleJVisa).toBe(eligible);
  expect(store.eligible).toBe(eligible);
  if (toExplain) expect(card.getComplianceType()).toBe(toExplain);
});
