import { expect, it } from 'vitest';
import { stress } from './stressed-text';

it.each([
  ['Was Ana *ever* in the *United States*?', ['ever', 'United States']],
  ['Was *Ana *ever* married?', ['ever']],
  ['Has Ana* ever been *un*employed?', ['un']],
  ["What is An*a's and B*n's name, 2 * 3 * 4?", []],
])('stresses in "%s" only the words of the question', (text, stressed) => {
  expect(text.split(stress).filter((_, index) => index % 2)).toEqual(stressed);
});
