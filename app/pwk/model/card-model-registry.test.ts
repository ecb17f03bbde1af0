import { expect, test } from 'vitest';
import { AllCardModels } from './card-model-registry';

test('a new data file keeps the order of its cards', () => {
  const inOrder = [
    'BasicInfoComponent',
    'PublicCharge2022Component',
    'SponsorBasicInfoComponent',
    'TaxReturnsComponent',
    'I130ReceiptComponent',
    'PwkSurveyComponent',
  ];
  const names = AllCardModels.map(({ componentName }) => componentName);
  expect(names.filter((name) => inOrder.includes(name))).toEqual(inOrder);
});
