import { expect, it } from 'vitest';
import { matchesAccelerator } from './accelerator';

it.each([
  ['an English', 'q', 'KeyQ', true],
  ['a Russian', 'й', 'KeyQ', true],
  ['a Greek', ';', 'KeyQ', true],
  ['a French', 'q', 'KeyA', true],
  ['a French', 'a', 'KeyQ', false],
])('knows a letter on %s keyboard: %s', (_keyboard, key, code, matches) => {
  const press = { key, code, ctrlKey: true, metaKey: false, altKey: false, shiftKey: false };
  expect(matchesAccelerator(press, 'CmdOrCtrl+q', false)).toBe(matches);
});
