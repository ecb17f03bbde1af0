import { expect, it } from 'vitest';
import { staysInside } from './navigation-guard';

const own = ['pwk://PetitionWorks', 'http://localhost:4200/'];

it.each([
  ['pwk://PetitionWorks/step/1', true],
  ['PWK://petitionworks/index.html', true],
  ['http://localhost:4200/step/2', true],
  ['https://here.example/x', true],
  ['pwk://PetitionWorks.evil.example/', false],
  ['pwk://PetitionWorks@evil.example/', false],
  ['http://localhost:42000/', false],
  ['https://example.com/?next=pwk://PetitionWorks/', false],
  ['mailto:help@example.com', false],
  ['file:///etc/passwd', false],
  ['not an address', false],
])('%s stays inside: %s', (target, inside) => {
  expect(staysInside(target, 'https://here.example/x', own)).toBe(inside);
});
