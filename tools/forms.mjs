/**
 * `npm run forms` fetches the official blanks from where they are published; `npm run forms -- FOLDER` takes them from
 * the PDF files in a folder. The preview shows and prints their pages. A form without them is drawn, and marked as a
 * working copy.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { end } from './end.mjs';
import { installPackages } from './prepare.mjs';

installPackages();
const { aboutMissingForms, fetchOfficialForms } = await import('./official-forms.mjs');
const { blanksFolder, buildWhatIsOutOfDate } = await import('./build.mjs');
const { importTypeScript } = await import('./import-typescript.mjs');

const [folder] = process.argv.slice(2);
if (folder && !existsSync(folder)) end(`There is no folder ${folder}.`);
if (folder) {
  const { keepBlank } = await importTypeScript('app/blanks/fetch-blanks.ts');
  for (const name of readdirSync(folder).filter((name) => /\.pdf$/i.test(name))) {
    const outcome = keepBlank(readFileSync(join(folder, name)), blanksFolder);
    console.log(await outcome.catch(({ message }) => `${name}: not taken, ${message}.`));
  }
} else await fetchOfficialForms();
await buildWhatIsOutOfDate(['official pages']);
const missing = await aboutMissingForms();
console.log(missing || 'All forms have their official pages. The next start shows them.');
if (missing) process.exitCode = 1;
