/**
 * `npm run forms -- FOLDER` takes the official blanks among the PDF files of a folder as the pages that the preview
 * shows and prints. Without them it shows our own drawings, marked as working copies.
 */
import { execFile, spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { promisify } from 'node:util';
import { importTypeScript } from './import-typescript.mjs';
import { asksMore, boxesFit, officialPictures, pictureOf, readFoot } from './official-blank.mjs';

const run = promisify(execFile);
const [folder] = process.argv.slice(2);
const { FormEditions } = await importTypeScript('app/common/form-editions.ts');
const { FormSources } = await importTypeScript('app/common/forms/form-sources.ts');
const { officialBlank } = await importTypeScript('app/common/outside-sites.ts');
const { pagePicture } = await importTypeScript('app/common/page-picture.ts');

if (!folder) fail('Name the folder that holds the PDF files: npm run forms -- FOLDER');
if (spawnSync('pdftoppm', ['-v']).error) {
  fail('Reading PDF files takes pdftoppm and pdftotext: install poppler-utils (Linux) or poppler (macOS, Windows).');
}
const blanks = await Promise.all(
  readdirSync(folder)
    .filter((file) => /\.pdf$/i.test(file))
    .map(async (file) => {
      const pdf = join(folder, file);
      const { stdout } = await run('pdftotext', ['-l', '1', '-layout', pdf, '-']).catch(() => ({ stdout: '' }));
      return { pdf, ...readFoot(stdout) };
    }),
);
rmSync(officialPictures, { recursive: true, force: true });
mkdirSync(officialPictures);
for (const form of FormSources) console.log(`${form.pretty}: ${await take(form)}`);
console.log('The next start shows the pages that were taken.');

async function take(form) {
  const found = blanks.filter((blank) => blank.form === form.pretty);
  const { edition } = FormEditions[form.pretty];
  const measured = form.measuredEdition ?? edition;
  const ofEdition = (wanted) => found.find((blank) => blank.edition === wanted);
  const blank = ofEdition(edition) ?? ofEdition(measured) ?? found[0];
  const source = officialBlank(form.pretty);
  if (!blank) return `not found, keeps our drawing. Published at ${source}`;
  const name = `${basename(blank.pdf)}, edition ${blank.edition}, ${blank.pages} page${blank.pages > 1 ? 's' : ''}`;
  if (blank.pages !== form.pages.length) {
    return `${name}: we fill one of ${form.pages.length} pages, so it keeps our drawing. Published at ${source}`;
  }
  const misfits = await takePages(form, blank.pdf);
  const pages = new Intl.ListFormat('en').format(misfits.map(String));
  const kept = misfits.length ? ` except page ${pages}, where we fill other boxes: not for filing` : '';
  const other = blank.edition === measured ? '' : ` We measured edition ${measured}: look the pages over.`;
  const outdated = blank.edition === edition ? '' : ` The edition to file is ${edition}.`;
  return `${name}: taken${kept}.${other}${outdated} Published at ${source}`;
}

/** Makes the pictures of all pages whose boxes lie where ours do, and returns the numbers of the others. */
async function takePages(form, pdf) {
  const scans = mkdtempSync(join(tmpdir(), 'petitionworks-forms-'));
  try {
    await Promise.all([
      run('pdftoppm', ['-gray', '-r', '150', pdf, join(scans, 'check')]),
      run('pdftoppm', ['-gray', '-r', '300', '-jpeg', '-jpegopt', 'quality=80', pdf, join(scans, 'page')]),
    ]);
    const scan = (kind) => readdirSync(scans).filter((file) => file.startsWith(kind));
    const [checks, pages] = [scan('check').sort(), scan('page').sort()];
    return form.pages.flatMap((page, index) => {
      const pageNum = index + 1;
      const picture = join(officialPictures, pagePicture(form.ids[0], pageNum));
      const check = readFileSync(join(scans, checks[index]));
      // Some boxes at the head of a first page are for lawyers and the office.
      if (!boxesFit(page, check) || (pageNum > 1 && asksMore(page, check))) return [pageNum];
      writeFileSync(picture, pictureOf(page, readFileSync(join(scans, pages[index]))));
      return [];
    });
  } finally {
    rmSync(scans, { recursive: true, force: true });
  }
}

function fail(sentence) {
  console.error(sentence);
  process.exit(1);
}
