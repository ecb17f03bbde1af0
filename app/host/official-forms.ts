import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FormEditions } from '../common/form-editions';

/** The forms whose official pages, of the edition to file, lie in a folder. All others are working copies. */
export function officialForms(folder: string): string[] {
  const file = join(folder, 'taken-editions.json');
  const taken: Record<string, string> = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  return Object.entries(FormEditions).flatMap(([form, { edition }]) => (taken[form] === edition ? [form] : []));
}
