import { join } from 'node:path';
import { startApplication } from '../../test/support/application';
import { saveAsPdf } from '../../test/support/preview';
import { savedRun } from '../../test/support/saved-run';
import { median } from '../median';

const longestForm = 'i-485-2026-b';

export async function rows() {
  const shown: number[] = [];
  const saved: number[] = [];
  const app = await startApplication({ data: savedRun().stuffToSave() });
  await app.visit('/citizenInUS-step/4/part/1/card/1');
  const view = app.page.locator(`#download-for-${longestForm}`);
  await view.waitFor();

  for (let round = 0; round < 5; round++) {
    const click = Date.now();
    const preview = await app.preview(() => view.click());
    await preview.locator('.page').nth(23).waitFor({ state: 'attached' });
    await preview.evaluate(() => document.images[0]?.decode());
    await preview.evaluate(() => new Promise(requestAnimationFrame));
    shown.push(Date.now() - click);

    const save = Date.now();
    await saveAsPdf(app, preview, longestForm, 'Save', join(app.userData, `${round}.pdf`));
    saved.push(Date.now() - save);
    await preview.close();
  }
  await app.close();
  return [
    { what: 'click on the longest form until its pages show', measured: `${median(shown)} ms`, target: '1500 ms' },
    { what: 'that form as PDF, with its dialog', measured: `${median(saved)} ms`, target: '2000 ms' },
  ];
}
