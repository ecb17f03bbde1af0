import { expect, it } from 'vitest';
import type { Host } from '../host';
import { buildAppMenu } from './app-menu';

const release = { production: true, development: false };
const development = { production: false, development: true };

it.each([
  ['linux', release, ['Import Data', 'Export Data', '-', 'Update PetitionWorks', '-', 'Save and Quit']],
  ['windows', development, ['Import Data', 'Export Data', '-', 'Save and Quit']],
  ['mac', release, ['About PetitionWorks Marriage Edition', '-', 'Import Data', 'Export Data', '-', 'Save and Quit']],
] as const)('the File menu on %s', (system, flags, labels) => {
  const { menus, updateMenuItem } = buildAppMenu({} as Host, flags, system);
  expect(menus[0]?.entries.map((entry) => (entry === 'separator' ? '-' : entry.label))).toEqual(labels);
  expect(updateMenuItem?.enabled).toBe(flags.production ? false : undefined);
  expect(menus.map(({ label }) => label).slice(1)).toEqual(['Edit', 'Help', ...(flags.development ? ['Debug'] : [])]);
});
