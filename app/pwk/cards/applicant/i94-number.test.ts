import { expect, it } from 'vitest';
import { openCard } from '../kit/testing';
import { I94NumberComponent } from './i94-number';

it.each([
  ['accNum', 'ABCDEFGHIJKL', true],
  ['accNum', '0482117362051', false],
  ['sevisNum', '', true],
  ['sevisNum', '12345678901', true],
  ['sevisNum', '123456789012', false],
  ['sevisNum', 'N1234567890', true],
] as const)('takes as %s "%s": %s', (name, typed, valid) => {
  const control = openCard(I94NumberComponent).sessionForm.controls[name];
  control.setValue(typed);
  expect(control.valid).toBe(valid);
});
