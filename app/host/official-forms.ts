import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FormEditions } from '../common/form-editions';

/** The forms whose official pages, of the edition to file, lie in a folder. All others are working copies. */
export function officialForms(folder: string): string[] {
  const taken = readTakenEditions(folder);
  return Object.entries(FormEditions).flatMap(([form, { edition }]) => (taken[form] === edition ? [form] : []));
}

/** None where the list is missing or damaged: the application starts all the same. */
export function readTakenEditions(folder: string): Record<string, string> {
  try {
    return JSON.parse(readFileSync(join(folder, 'taken-editions.json'), 'utf8')) as Record<string, string>;
  } catch {
    return {};
  }
}
