import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Locator } from 'playwright-core';
import { expect, it } from 'vitest';
import type { SaveRecord } from '../app/pwk/store/save-record';
import { startApplication } from './support/application';
import { savedRun } from './support/saved-run';

it('takes the immigration history by keyboard alone and reopens it with its notices', async () => {
  const run = savedRun();
  run.sponsorIsCitizen = false;
  for (const card of ['I94Number', 'JVisa', 'PrevGreenCardApp', 'BarsToAdjustment']) run.resetCard(`${card}Component`);
  run.lastIndex = run.ws.getIndexByComponentName('I94NumberComponent');
  const userData = mkdtempSync(join(tmpdir(), 'pwk-'));
  let app = await startApplication({ userData, data: run.stuffToSave() });

  const heading = (text: string) => app.page.getByRole('heading', { name: text }).waitFor();
  const notice = (reason: string) => app.page.getByText(`Because the applicant has ${reason}`);
  const question = (text: string) => app.page.getByRole('radiogroup', { name: text });
  const field = (label: string) => app.page.getByLabel(label, { exact: true });
  const tabTo = async (target: Locator) => {
    await target.waitFor();
    for (let presses = 0; presses < 60; presses++) {
      if (await target.evaluate((element) => element === document.activeElement)) return;
      await app.page.keyboard.press('Tab');
    }
    throw new Error(`the keyboard does not reach ${String(target)}`);
  };
  const press = async (target: Locator, ...keys: string[]) => {
    await tabTo(target);
    for (const key of keys) await app.page.keyboard.press(key);
  };
  const yes = (text: string) => press(question(text).getByLabel('Yes'), 'Space');
  /** By way of Yes, which has to leave nothing behind. */
  const no = (text: string) => press(question(text).getByLabel('Yes'), 'Space', 'ArrowRight');
  const go = (button: string) => press(app.page.getByRole('button', { name: button }), 'Enter');

  await heading("About Marina's record numbers");
  await yes('ever used any other A-Number');
  await tabTo(field('Other A-Number'));
  await app.page.keyboard.type('098114402');
  await press(app.page.getByRole('button', { name: '+ Previous A-Number' }), 'Enter');
  await app.page.keyboard.type('A8722');
  await yes('anyone other than Daniel');
  await app.page.getByText('Only numbers allowed').waitFor();
  await go('Continue');

  await heading('Has Marina ever been a J nonimmigrant');
  await yes('ever been a J nonimmigrant');
  await no('complied with');
  await no('been granted a waiver');
  await notice('not complied').waitFor();
  await go('Continue');

  await heading('Does any of the following apply to Marina?');
  await yes('immigration proceedings');
  await notice('been in immigration proceedings').waitFor();
  await no('"alien crewman" visa');
  await go('Continue');

  await heading('Does any of the following statements apply');
  const visaWaiver = app.page.locator('check-box', { hasText: 'without a visa under the Visa Waiver Program' });
  await press(visaWaiver.getByRole('button', { name: 'Help' }), 'Enter');
  await visaWaiver.getByText('The program lets').click({ position: { x: 5, y: 5 } });
  expect(await visaWaiver.getByRole('checkbox').isChecked()).toBe(false);
  await press(app.page.getByLabel('nonimmigrant crewman'), 'Space');
  await app.page.getByText('Because one or more bar(s)').waitFor();
  await go('Continue');
  await heading('Excellent progress!');
  await app.quit();

  expect(app.readData<SaveRecord>().stash.miscVarStash).toMatchObject({
    eligiblePrevPet: { value: false },
    eligibleJVisa: { value: false },
    eligibleProc: { value: false },
    eligibleCrewmanVisa: { value: true },
    eligibleBarsToAdjustment: { value: false },
  });

  app = await startApplication({ userData });
  expect(await app.page.getByLabel('nonimmigrant crewman').isChecked()).toBe(true);
  await go('Back');
  await notice('been in immigration proceedings').waitFor();
  expect(await question('"alien crewman" visa').getByLabel('No').isChecked()).toBe(true);
  await go('Back');
  await notice('not complied').waitFor();
  await go('Back');
  await app.page.getByText('Only numbers allowed').waitFor();
  expect(await field('Other A-Number').last().inputValue()).toBe('A8722');
  await app.close();
  rmSync(userData, { recursive: true });
});
