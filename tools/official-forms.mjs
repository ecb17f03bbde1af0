import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { importTypeScript } from './import-typescript.mjs';
import { isOlder, liesAt, officialFormsFolder, openBlank, placeOf } from './official-blank.mjs';

const editionsFile = join(officialFormsFolder, 'taken-editions.json');
/** What a start has looked for and not found. */
const notFoundFile = join('.cache', 'forms-not-found.txt');
/** For all blanks together, in milliseconds. */
const patience = 60_000;

const [{ FormEditions }, { officialForms, readTakenEditions }] = await Promise.all(
  ['app/common/form-editions.ts', 'app/host/official-forms.ts'].map(importTypeScript),
);
const list = new Intl.ListFormat('en-GB');

/** The forms that have no official pages of the edition to file. */
export function missingForms() {
  const official = officialForms(officialFormsFolder);
  return Object.keys(FormEditions).filter((form) => !official.includes(form));
}

/** One sentence about the forms that are working copies; nothing when none is. */
export function aboutMissingForms() {
  const forms = missingForms();
  if (forms.length === 0) return '';
  const [name, are] = forms.length === 1 ? ['Form', 'is a working copy'] : ['Forms', 'are working copies'];
  return `${name} ${list.format(forms)} ${are}, not for filing: the official pages are missing.`;
}

/** Fetches what is missing, once: a start that finds it missing again does not wait for it again. */
export async function fetchMissingFormsOnce() {
  const { PWK_BLANKS = '' } = process.env;
  const missing = () => missingForms().map((form) => `${form} ${FormEditions[form].edition} ${PWK_BLANKS}`);
  const notFound = existsSync(notFoundFile) ? readFileSync(notFoundFile, 'utf8').split('\n') : [];
  const isNew = missing().some((form) => !notFound.includes(form));
  if (!isNew || (process.env.CI && !PWK_BLANKS)) return;
  await fetchForms(missingForms());
  mkdirSync('.cache', { recursive: true });
  writeFileSync(notFoundFile, missing().join('\n'));
  const sentence = aboutMissingForms();
  if (sentence) console.log(`${sentence} "npm run forms" tries again, and tells why.`);
}

/** Takes the blanks of these forms from where they are published, and tells of each what became of it. */
export async function fetchForms(forms) {
  if (forms.length) console.log('Fetching the official forms ...');
  const { officialBlank } = await importTypeScript('app/common/outside-sites.ts');
  const signal = AbortSignal.timeout(patience);
  const fetched = forms.map(async (form) => {
    const published = officialBlank(form);
    const { PWK_BLANKS } = process.env;
    const address = PWK_BLANKS ? `${PWK_BLANKS.replace(/\/$/, '')}/${published.split('/').at(-1)}` : published;
    try {
      const answer = await fetch(address, { signal });
      if (!answer.ok) return { address, problem: `the answer was ${answer.status}` };
      return { address, file: Buffer.from(await answer.arrayBuffer()) };
    } catch (error) {
      return { address, problem: error.cause?.message || error.message };
    }
  });
  const report = [];
  for (const [index, form] of forms.entries()) {
    const { address, problem = 'which sent something else', file } = await fetched[index];
    try {
      const result = file && (await takeBlank(file));
      const isIt = result?.form === form;
      report.push(isIt ? result.sentence : `${form}: not found at ${address}, ${problem}.`);
    } catch (error) {
      report.push(`${form}: could not be taken, ${error.message}.`);
    }
  }
  return report;
}

/** Takes the pages of an official blank if they are those to file. Undefined when the file is no blank of ours. */
export async function takeBlank(file) {
  const { FormSources } = await importTypeScript('app/common/forms/form-sources.ts');
  const blank = await openBlank(file);
  const source = FormSources.find(({ pretty }) => pretty === blank?.form);
  if (!source) return undefined;
  const { form, edition } = blank;
  try {
    const wanted = FormEditions[form].edition;
    const misfits = misfitsOf(source, blank);
    const advice = 'It was not taken: "npm run edition -- FILE.pdf" comes first.';
    if (edition !== wanted) {
      const sentence = `${form}: the edition to file is ${wanted}, says app/common/form-editions.ts. This is ${edition}.`;
      return { form, sentence: `${sentence} ${isOlder(edition, wanted) ? 'It was not taken.' : advice}` };
    }
    if (misfits.length > 0) {
      const pages = `page${misfits.length > 1 ? 's' : ''} ${list.format(misfits.map(String))}`;
      return { form, sentence: `${form}: edition ${edition} has other boxes than ours on ${pages}. ${advice}` };
    }
    await takePages(source, blank);
    return { form, sentence: `${form}: edition ${edition} was taken.` };
  } finally {
    await blank.close();
  }
}

/** The numbers of the pages whose boxes are others than ours, or lie elsewhere. */
export function misfitsOf(source, blank) {
  const numbers = Array.from({ length: Math.max(source.pages.length, blank.pages.length) }, (_, index) => index + 1);
  return numbers.filter((pageNum) => {
    const [page, fields] = [source.pages[pageNum - 1], blank.pages[pageNum - 1]];
    if (!page || !fields) return true;
    const ours = new Set(page.leftOpen);
    for (const [, , xs, ys, names = ''] of page.boxes) {
      const found = fields.filter(({ name }) => names.split(' ').includes(name));
      if (found.length !== names.split(' ').length || !liesAt(xs, ys, placeOf(found))) return true;
      for (const name of names.split(' ')) ours.add(name);
    }
    return fields.some(({ name }) => !ours.has(name));
  });
}

async function takePages(source, blank) {
  const { pagePicture } = await importTypeScript('app/common/page-picture.ts');
  const [id] = source.ids;
  const pictures = source.pages.map((_, index) => pagePicture(id, index + 1));
  const { [source.pretty]: _, ...others } = readTakenEditions(officialFormsFolder);
  // Without its list of editions the folder is of an older make.
  if (!existsSync(editionsFile)) rmSync(officialFormsFolder, { recursive: true, force: true });
  mkdirSync(officialFormsFolder, { recursive: true });
  writeFileSync(editionsFile, JSON.stringify(others));
  for (const [index, page] of source.pages.entries()) {
    const single = page.boxes.filter(([, type, xs, ys]) => type === 'text' && xs.length + ys.length === 4);
    const white = single.map(([, , [left, right], [top, bottom]]) => ({
      ...{ left: left + 4, top: top + 4 },
      ...{ right: right - 4, bottom: bottom - 4 },
    }));
    writeFileSync(join(officialFormsFolder, pictures[index]), await blank.picture(index + 1, white));
  }
  const labels = source.pages.map((page, index) => [index + 1, labelsOf(page, blank.pages[index])]);
  writeFileSync(join(officialFormsFolder, `labels-${id}.json`), JSON.stringify(Object.fromEntries(labels)));
  writeFileSync(editionsFile, JSON.stringify({ ...others, [source.pretty]: blank.edition }));
}

/** Where several tick boxes have one label, it tells none of them. */
function labelsOf(page, fields) {
  const labels = {};
  for (const [firstBox, type, xs, ys, names] of page.boxes) {
    const { label } = fields.find(({ name }) => name === names) ?? {};
    const isShared = type === 'check' && fields.filter((field) => field.label === label).length > 1;
    if (!label || isShared) continue;
    for (let box = 0; box < (xs.length - 1) * (ys.length - 1); box++) labels[firstBox + box] = label;
  }
  return labels;
}
