import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { startApplication, type RunningApplication } from './support/application';
import { Keyboard } from './support/keyboard';
import { savedRun } from './support/saved-run';

async function start(facts = {}): Promise<RunningApplication> {
  const run = savedRun();
  Object.assign(run, facts);
  const app = await startApplication({ data: run.stuffToSave() });
  onTestFinished(() => app.close());
  return app;
}

it.each([
  { category: 'citizenInUS', facts: {}, intros: ['3'], letters: ['4/part/1/card/1'] },
  {
    category: 'lprInUS',
    facts: { sponsorIsCitizen: false },
    intros: ['3/part/1/card/intro', '4/part/2/card/intro'],
    letters: ['3/part/2/card/1', '4/part/3/card/1'],
  },
  {
    category: 'citizenAbroad',
    facts: { alienIsInUs: false },
    intros: ['3/part/1/card/intro', '4/part/1/card/intro'],
    letters: ['3/part/2/card/1'],
  },
  {
    category: 'lprAbroad',
    facts: { alienIsInUs: false, sponsorIsCitizen: false },
    intros: ['3/part/1/card/intro', '4/part/1/card/intro'],
    letters: ['3/part/2/card/1'],
  },
])('puts on the letters of $category what its cards list', async ({ category, facts, intros, letters }) => {
  const app = await start({ isTaxReturnsCardValid: true, ...facts });
  const listed: string[][] = [];
  for (const intro of intros) {
    await app.visit(`/${category}-step/${intro}`);
    listed.push(await workThroughCards(app));
  }
  for (const [index, card] of letters.entries()) {
    await app.visit(`/${category}-step/${card}`);
    expect((await documentsOnLetters(app)).sort()).toEqual(listed[index]!.sort());
  }
});

/** Marks, skips and adds a document on each card up to the next part. Returns what should stand on the letters. */
async function workThroughCards(app: RunningApplication): Promise<string[]> {
  const { page } = app;
  const run = savedRun();
  const onLetter = (id: string) => run.fillTemplate(run.cl.cardByID(id)!.coverLetterTemplate)!;
  const listed: string[] = [];
  await app.turn('Continue');
  while (await page.locator('document-card').count()) {
    const heading = await page.getByRole('heading', { level: 1 }).innerText();
    const rows = page.locator('checklist li[id]');
    const ids = await rows.evaluateAll((all) => all.map(({ id }) => id));
    expect(ids, heading).not.toEqual([]);
    await rows.first().getByRole('button', { name: 'Complete' }).click();

    const add = page.getByRole('button', { name: 'Add New Item' });
    if (await add.count()) {
      const name = `Photos <b>& more</b> for "${heading}"`;
      await add.click();
      await page.getByRole('textbox', { name: 'Item Name' }).fill(name);
      await page.getByRole('button', { name: 'Add', exact: true }).click();
      await page.getByRole('listitem').filter({ hasText: name }).waitFor();
      listed.push(name);
    }
    const skippable = rows.filter({ has: page.getByRole('checkbox') }).last();
    const skipped = (await skippable.count()) ? await skippable.getAttribute('id') : null;
    if (skipped) await skippable.getByRole('checkbox').check();
    listed.push(...ids.filter((id) => id !== skipped).map(onLetter));
    // At once, while the skipped row still stands in its place.
    await app.turn('Continue');
  }
  return listed.map((line) => line.replace(/\.$/, ''));
}

async function documentsOnLetters(app: RunningApplication): Promise<string[]> {
  const lines: string[] = [];
  await app.page
    .getByRole('link', { name: /^View Cover letter/ })
    .first()
    .waitFor();
  for (const link of await app.page.getByRole('link', { name: /^View Cover letter/ }).all()) {
    const letter = await app.preview(() => link.click());
    await letter.locator('.item').first().waitFor();
    lines.push(...(await letter.locator('.item:not(.bold)').allInnerTexts()));
    await letter.close();
  }
  return lines.map((line) => line.replace(/\s+/g, ' ').replace(/^[A-Z]+\) |[;.]$/g, ''));
}

it('is worked through by keyboard, and keeps the last key press however quickly the couple quits', async () => {
  const app = await start();
  const card = '/citizenInUS-step/3/part/4/card/1';
  await app.visit(card);
  const { page } = app;
  const keyboard = new Keyboard(page);
  const news = (text: string) => page.getByRole('status').filter({ hasText: text }).waitFor();
  const row = (text: string) => page.getByRole('listitem').filter({ hasText: text });

  await keyboard.press(page.getByRole('button', { name: 'Complete' }).first(), 'Enter');
  await news('Completed: Marriage certificate');
  await page.keyboard.press('Enter');
  await news('Completed: Certified translation of marriage certificate');
  await keyboard.press(page.getByRole('button', { name: 'Add New Item' }), 'Enter');
  await keyboard.type('Item Name', 'Our prenup');
  await page.keyboard.press('Enter');
  await keyboard.press(row('Our prenup').getByRole('button', { name: 'Complete' }), 'Enter');
  await news('Completed: Our prenup');
  await keyboard.press(row('photocopies of prior').getByRole('checkbox', { name: 'N/A' }), 'Space');
  await app.quit();

  const again = await startApplication({ userData: app.userData });
  onTestFinished(() => again.close());
  await again.page.waitForURL(`**${card}`);
  const rows = await again.page.locator('checklist li').allInnerTexts();
  expect(rows.map((row) => row.replace(/\s+/g, ' ').trim())).toEqual([
    expect.stringMatching(/translation of prior marriage .* Complete N\/A$/),
    'Add New Item',
    expect.stringMatching(/photocopy of Daniel and Marina's marriage certificate Completed Undo$/),
    expect.stringMatching(/translation of Daniel and Marina's marriage certificate.* Completed Undo$/),
    'Our prenup Completed Undo',
    expect.stringMatching(/photocopies of prior marriage .* N\/A$/),
  ]);
});

it('lists the financial papers once it knows of the tax returns', async () => {
  const app = await start();
  const { page } = app;
  await app.visit('/citizenInUS-step/3/part/6/card/1');
  await page.getByRole('link', { name: "Daniel's Federal income tax returns" }).click();
  await page.getByRole('button', { name: 'Back to Proof of Financial Support' }).click();
  await page.getByText("transcript of Daniel's Federal individual income tax return").first().waitFor();
});

it('saves a paper to download without a network', async () => {
  const app = await start();
  await app.visit('/citizenInUS-step/3/part/11/card/1');
  const file = join(app.userData, 'sample.docx');
  const click = app.page.getByRole('link', { name: 'Here is a sample statement' }).click();
  await app.answerDialog('Save File', 'Save', file);
  await click;
  expect(readFileSync(file)).toEqual(readFileSync('app/userData/assets/Self-Sufficiency Statement Sample.docx'));
});
