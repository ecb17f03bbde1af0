import { expect, it } from 'vitest';
import { openCard } from '../kit/testing';
import { storeInMemory } from '../../store/store-in-memory';
import { JVisaComponent } from './j-visa';

const compliance = "Ana's compliance with the foreign residence requirement";
const waiver = 'the waiver/favorable waiver recommendation letter Ana has obtained';

it.each([
  [null, null, `${compliance} and ${waiver}`],
  [false, null, `${compliance} and ${waiver}`],
  [false, false, `${compliance} and ${waiver}`],
  [false, true, waiver],
  [true, false, compliance],
  [true, true, `${compliance} and ${waiver}`],
])('asks for an explanation that fits: complied %s, waiver %s', (complied, waived, toExplain) => {
  const store = storeInMemory();
  store.saveScreenQuestionAnswers('Ana', 'Ben');
  const card = openCard(JVisaComponent, store);
  card.sessionForm.patchValue({
    yesNoJVisa: { yesNo: true },
    yesNoRequirement: { yesNo: complied },
    yesNoWaiver: { yesNo: waived },
  });
  expect(card.getComplianceType()).toBe(toExplain);
});
