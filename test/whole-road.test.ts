import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { it } from 'vitest';
import { answerCard, answersOn } from './support/answer-card';
import { startApplication, type RunningApplication } from './support/application';
import { answersAt } from './support/couple';
import { Keyboard } from './support/keyboard';
import { readPaper, saveAsPdf } from './support/preview';
import { readPrintedPdf, type PrintedPdf } from './support/printed-pdf';

const couples = [
  {
    category: 'citizenInUS',
    screening: ['U.S. Citizen', 'Inside U.S.', 'Yes', 'No'],
    process: 'Concurrent Filing',
    documents: '25 and 74+',
  },
  {
    category: 'lprInUS',
    screening: ['Green Card Holder', 'Inside U.S.', 'Yes', 'No', 'Yes'],
    process: 'Adjustment of Status',
    documents: '26 and 75+',
  },
  {
    category: 'citizenAbroad',
    screening: ['U.S. Citizen', 'Outside U.S.', 'Yes'],
    process: 'Consular Processing',
    documents: '13 and 37+',
  },
  {
    category: 'lprAbroad',
    screening: ['Green Card Holder', 'Outside U.S.', 'No', 'No', 'No', 'No'],
    process: 'Consular Processing',
    documents: '13 and 37+',
  },
];

/** A typed answer that no paper has a place for. */
const unprinted = ['Manitoba'];

/** Typed answers that only papers for applicants in the United States have places for. */
const printedInUS = [
  'FX204118',
  '02/27/2031',
  '12/01/1990',
  '03/22/2014',
  'Lisbon',
  '02/11/1989',
  '05/06/2017',
  'Porto',
  '204118376',
];

it.concurrent.for(couples)(
  'leads a new couple from the first question to their papers, and there again: $category',
  { timeout: 600_000 },
  async (couple, { expect, onTestFinished }) => {
    const app = await startApplication();
    onTestFinished(() => app.close());
    const { page } = app;
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(`${app.path}: ${message}`));
    page.on('console', (message) => message.type() === 'error' && errors.push(`${app.path}: ${message.text()}`));
    await setUp(page, couple);

    const left = new Map<string, unknown>();
    const typed = ['marina.duarte@example.com'];
    const unanswered: string[] = [];
    const papers: string[] = [];
    let printCard = '';
    let pdf: PrintedPdf | undefined;
    do {
      const path = app.path;
      const given = answersAt(path, couple.screening);
      if (given) {
        typed.push(...(await answerCard(page, given)));
        left.set(path, await answersOn(page));
      } else if (await page.locator('card-frame').count()) unanswered.push(path);
      if (await page.locator('app-print-forms').count()) {
        papers.push(...(await readPapers(app)));
        printCard ||= path;
        pdf ??= await saveLongestForm(app, 'before.pdf');
      }
    } while (await app.turn('Continue'));
    const survey = `/${couple.category}-step/5/part/5/card/1`;
    expect(app.path).toBe(survey);
    expect(unanswered, 'cards that the couple in test/support/couple.ts does not answer').toEqual([]);
    for (const paper of papers) expect(paper).toMatch(/Marina|Daniel/);
    const printed = bare(papers.join());
    const missing = couple.category.endsWith('InUS') ? unprinted : [...unprinted, ...printedInUS];
    expect(typed.filter((text) => !printed.includes(bare(text)) && !missing.includes(text))).toEqual([]);

    expect(pdf?.text).toContain('Duarte');
    expect(errors).toEqual([]);
    await app.quit();

    const again = await startApplication({ userData: app.userData });
    onTestFinished(() => again.close());
    await again.page.waitForURL(`**${survey}`);
    // Every start empties it.
    left.delete(survey);
    do {
      const path = again.path;
      if (left.has(path)) expect(await answersOn(again.page), path).toEqual(left.get(path));
      left.delete(path);
    } while (await again.turn('Back'));
    expect([...left.keys()]).toEqual([]);
    const [printStep] = printCard.split('/part');
    await again.page.locator(`header a[href="${printStep}"]`).last().click();
    await again.page.waitForURL(`**${printStep}`);
    while (again.path !== printCard) await again.turn('Continue');
    expect(await saveLongestForm(again, 'after.pdf')).toEqual(pdf);
  },
);

/** By keyboard alone. */
async function setUp(page: Page, { screening, process, documents }: (typeof couples)[number]): Promise<void> {
  const keyboard = new Keyboard(page);
  await keyboard.type('What is the applicant’s first name?', 'Marina');
  await keyboard.type('What is the sponsor’s first name?', 'Daniel');
  await page.keyboard.press('Enter');
  for (const answer of screening) await keyboard.click(answer);
  await page.getByText(`is called ${process}.`).waitFor();
  await page.getByText(`Between ${documents} documents.`).waitFor();
  await keyboard.press(page.getByRole('link', { name: 'Next' }), 'Enter');
  await keyboard.type('Email Address', 'marina.duarte@example.com');
  await keyboard.press(page.getByLabel('I agree to'), 'Space');
  await keyboard.click('Go to Application');
  await page.waitForURL('**/step/1');
}

/** What stands on each listed form and letter. */
async function readPapers(app: RunningApplication): Promise<string[]> {
  const papers: string[] = [];
  for (const link of await app.page.getByRole('link', { name: /^View / }).all()) {
    const preview = await app.preview(() => link.click());
    papers.push(await readPaper(preview));
    await preview.close();
  }
  return papers;
}

async function saveLongestForm(app: RunningApplication, name: string): Promise<PrintedPdf> {
  const link = app.page.locator('[id^="download-for-i-130-"], [id^="download-for-i-485-"]').last();
  const formName = (await link.getAttribute('id'))!.replace('download-for-', '');
  const preview = await app.preview(() => link.click());
  const path = join(app.userData, name);
  await saveAsPdf(app, preview, formName, 'Save', path);
  await preview.close();
  return readPrintedPdf(path);
}

/** Forms have a box for every digit, and leave out the brackets of a telephone number. */
const bare = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '');
