import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FormEditions, isOlder } from '../common/form-editions';
import { unfinishedMark, type OfficialForm, type OfficialForms } from '../common/official-forms';

/** The newest of each form, of the edition to file or a newer one. All others are working copies. */
export function officialForms(...folders: readonly string[]): OfficialForms {
  const newest: Record<string, OfficialForm> = {};
  for (const [form, official] of folders.flatMap(readForms)) {
    const { edition } = newest[form] ?? FormEditions[form];
    if (isOlder(edition, official.edition) || (!newest[form] && edition === official.edition)) newest[form] = official;
  }
  return newest;
}

/** None where something is missing or damaged: the application starts all the same. */
function readForms(folder: string): [form: keyof typeof FormEditions, official: OfficialForm][] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder).flatMap((name) => {
    try {
      const { form, ...official } = JSON.parse(readFileSync(join(folder, name, 'form.json'), 'utf8'));
      return form in FormEditions && !name.includes(unfinishedMark) ? [[form, { ...official, folder: name }]] : [];
    } catch {
      return [];
    }
  });
}
