import type { Locator } from 'playwright-core';
import { afterEach, expect, it } from 'vitest';
import { startApplication, type RunningApplication } from './support/application';

let app: RunningApplication;
let restarted: RunningApplication | undefined;
afterEach(async () => {
  await restarted?.close();
  await app.close();
});

const press = (key: string) => app.page.keyboard.press(key);

async function tabTo(target: Locator): Promise<void> {
  await target.waitFor();
  for (let steps = 0; steps < 8; steps++) {
    await press('Tab');
    if (await target.evaluate((element) => element === document.activeElement)) return;
  }
  throw new Error(`the keyboard does not reach ${target}`);
}

it.each([
  { answers: ['U.S. Citizen', 'Inside U.S.', 'Yes', 'No'], process: 'Concurrent Filing', documents: '25 and 74+' },
  {
    answers: ['Green Card Holder', 'Inside U.S.', 'Yes', 'No', 'Yes'],
    process: 'Adjustment of Status',
    documents: '26 and 75+',
  },
  { answers: ['U.S. Citizen', 'Outside U.S.', 'Yes'], process: 'Consular Processing', documents: '13 and 37+' },
  {
    answers: ['Green Card Holder', 'Outside U.S.', 'No', 'No', 'No', 'No'],
    process: 'Consular Processing',
    documents: '13 and 37+',
  },
])('leads by keys from $answers to step 1, and there again after a restart', async (couple) => {
  app = await startApplication();
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await tabTo(page.getByLabel('What is the applicant’s first name?'));
  await page.keyboard.type('Ana');
  await press('Tab');
  await page.keyboard.type('Ben');
  await press('Enter');
  for (const answer of couple.answers) {
    await tabTo(button(answer));
    await press('Enter');
  }

  await page.waitForURL('**/overview');
  await page.getByText(`is called ${couple.process}.`).waitFor();
  await page.getByText(`Between ${couple.documents} documents.`).waitFor();
  await tabTo(page.getByRole('link', { name: 'Next' }));
  await press('Enter');

  await tabTo(page.getByLabel('Email Address'));
  await page.keyboard.type('ana@example.com');
  await tabTo(page.getByLabel('I agree to'));
  await press('Space');
  await tabTo(button('Go to Application'));
  await press('Enter');
  await page.waitForURL('**/step/1');

  await app.quit();
  restarted = await startApplication({ userData: app.userData });
  await restarted.page.waitForURL('**/step/1/part/1/card/1');
  expect(await restarted.page.getByRole('textbox').first().inputValue()).toBe('Ana');
  expect(restarted.readData()).toMatchObject({
    registrationEmail: 'ana@example.com',
    stash: {
      miscVarStash: {
        sponsorIsCitizen: { value: couple.answers[0] === 'U.S. Citizen' },
        alienIsInUs: { value: couple.answers[1] === 'Inside U.S.' },
      },
    },
  });
});

it('begins again when the page is loaded afresh before there is an account', async () => {
  app = await startApplication();
  const { page } = app;
  await page.goto(new URL('/register', page.url()).href);
  await page.getByLabel('What is the applicant’s first name?').waitFor();
});

it('takes a double click for one answer', async () => {
  app = await startApplication();
  const { page } = app;
  for (const name of await page.getByRole('textbox').all()) await name.fill('Ana');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'U.S. Citizen' }).dblclick();
  expect(await page.getByRole('heading').innerText()).toContain('inside or outside the U.S?');
});
