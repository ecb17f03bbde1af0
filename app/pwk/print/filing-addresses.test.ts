import { expect, it } from 'vitest';
import { UsStates } from '../model/us-states';
import { filingAddresses } from './filing-addresses';

it.each([
  ['petition', []],
  ['adjustment', ['American Samoa']],
] as const)('sends the %s from everywhere to one office, whoever carries it', (kind, unserved) => {
  const { options } = filingAddresses[kind];
  const places = options.flatMap(({ livesIn }) => livesIn.replace(/,$/, '').split(/, (?:or )?/));
  expect(new Set(places).size).toBe(places.length);
  const homes = UsStates.map(({ name }) => name).filter((name) => !name.startsWith('Armed Forces'));
  expect(homes.filter((home) => !places.some((place) => place.endsWith(home)))).toEqual(unserved);

  for (const { postOffice, expressMail } of options) {
    const [, attention, box] = postOffice;
    expect(expressMail[1]).toBe(`${attention} (${box!.replace('P.O. ', '')})`);
  }
});
