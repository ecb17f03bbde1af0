/**
 * `npm run forms` fetches the official blanks that are missing from where they are published; `npm run forms -- FOLDER`
 * takes them from the PDF files in a folder. The preview shows and prints their pages. A form without them is drawn, and
 * marked as a working copy.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { end } from './end.mjs';
import { installPackages } from './prepare.mjs';

installPackages();
const { aboutMissingForms, fetchForms, missingForms, takeBlank } = await import('./official-forms.mjs');

const [folder] = process.argv.slice(2);
if (folder && !existsSync(folder)) end(`There is no folder ${folder}.`);
if (folder) {
  for (const name of readdirSync(folder).filter((name) => /\.pdf$/i.test(name))) {
    const result = await takeBlank(readFileSync(join(folder, name)));
    console.log(
      `${name}: ${result?.sentence ?? 'this is no blank of a form that PetitionWorks fills, or not all of it.'}`,
    );
  }
} else {
  for (const sentence of await fetchForms(missingForms())) console.log(sentence);
}
const missing = aboutMissingForms();
console.log(missing || 'All forms have their official pages. The next start shows them.');
if (missing) {
  if (!folder) console.log('A folder with their PDF files does it too: npm run forms -- FOLDER');
  process.exitCode = 1;
}
