import { expect, test } from 'vitest';
import { AllCardModels } from './card-model-registry';

test('a new data file keeps the order of its cards', () => {
  const places = [1, 40, 41, 62, 66, 67];
  expect(AllCardModels).toHaveLength(67);
  expect(places.map((place) => AllCardModels[place - 1]?.componentName)).toEqual([
    'BasicInfoComponent',
    'PublicCharge2022Component',
    'SponsorBasicInfoComponent',
    'TaxReturnsComponent',
    'I130ReceiptComponent',
    'PwkSurveyComponent',
  ]);
});
