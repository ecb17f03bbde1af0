import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, expect, it } from 'vitest';
import type { SaveRecord } from '../app/pwk/store/save-record';
import { startApplication, type RunningApplication } from './support/application';
import { savedRun } from './support/saved-run';

let app: RunningApplication;
afterEach(() => app.close());

const moveApplicantAbroad = () => app.page.getByRole('button', { name: 'set alienIsInUs == false' }).click();
const applicantIsInUs = () => app.readData<SaveRecord>().stash.miscVarStash['alienIsInUs']?.value;

it('saves what was changed just before the window closes', async () => {
  app = await startApplication({ data: savedRun().stuffToSave() });
  await app.page.goto(new URL('/debug', app.page.url()).href);
  await moveApplicantAbroad();
  await app.quit();
  expect(applicantIsInUs()).toBe(false);
});

it('says that answers cannot be saved, and saves them once they can', async () => {
  app = await startApplication({ data: savedRun().stuffToSave() });
  const { page, dataFile } = app;
  await page.goto(new URL('/debug', page.url()).href);
  rmSync(dataFile);
  mkdirSync(join(dataFile, 'in the way'), { recursive: true });
  await moveApplicantAbroad();
  await page.getByRole('link', { name: 'Entry' }).click();
  const notice = page.getByText('Your latest answers are not saved yet');
  await notice.waitFor();
  rmSync(dataFile, { recursive: true });
  await notice.waitFor({ state: 'detached' });
  expect(applicantIsInUs()).toBe(false);
});
