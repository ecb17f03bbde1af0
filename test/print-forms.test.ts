import type { Page } from 'playwright-core';
import { afterEach, expect, it } from 'vitest';
import { startApplication, type RunningApplication } from './support/application';
import { readPaper } from './support/preview';
import { savedRun } from './support/saved-run';

let app: RunningApplication;
afterEach(() => app.close());

const petition = ['g-1145', 'g-1450', 'i-130', 'i-130a', 'letter'];
const adjustment = ['g-1145', 'g-1450', 'g-1450', 'g-1450', 'i-131', 'i-485', 'i-765', 'i-864', 'letter'];

it.each([
  { category: 'citizenInUS', facts: {}, papers: { '4/part/1/card/1': [...petition, ...adjustment].sort() } },
  {
    category: 'lprInUS',
    facts: { sponsorIsCitizen: false },
    papers: { '3/part/2/card/1': petition, '4/part/3/card/1': adjustment },
  },
  {
    category: 'citizenAbroad',
    facts: { alienIsInUs: false },
    papers: { '3/part/2/card/1': petition, '4/part/2/card/1': ['i-864'] },
  },
  {
    category: 'lprAbroad',
    facts: { alienIsInUs: false, sponsorIsCitizen: false },
    papers: { '3/part/2/card/1': petition, '4/part/2/card/1': ['i-864'] },
  },
])('shows every form and letter of $category, filled', async ({ category, facts, papers }) => {
  const run = savedRun();
  Object.assign(run, facts);
  app = await startApplication({ data: run.stuffToSave() });
  for (const [card, expected] of Object.entries(papers)) {
    await app.visit(`/${category}-step/${card}`);
    const previews = await viewAll();
    expect((await Promise.all(previews.map(paperOf))).sort()).toEqual(expected);
    await Promise.all(previews.map((preview) => preview.close()));
  }
});

/** Clicks in quick succession, each of which opens a window. */
async function viewAll(): Promise<Page[]> {
  await app.page.getByRole('heading', { name: 'Review and print' }).waitFor();
  const links = await app.page.getByRole('link', { name: /^View / }).all();
  const previews: Page[] = [];
  const collect = (page: Page) => previews.push(page);
  app.context.on('page', collect);
  for (const link of links) await link.click();
  await expect.poll(() => previews.length).toBe(links.length);
  app.context.off('page', collect);
  return previews;
}

/** What a preview shows, provided that one of the couple stands in it. */
async function paperOf(preview: Page): Promise<string> {
  expect(await readPaper(preview)).toMatch(/Duarte|Whitcomb/);
  const background = preview.locator('.page .background').first();
  if ((await background.count()) === 0) return 'letter';
  // An official picture has the form in its name, a drawn page at its foot.
  const markup = await background.evaluate((element) => element.outerHTML);
  return /(?:pages\/|>Form )([gi]-\d+a?)(?:-| Edition)/i.exec(markup)?.[1]?.toLowerCase() ?? 'nothing';
}
