import { startApplication } from '../../test/support/application';
import { savedRun } from '../../test/support/saved-run';
import { buildWhatIsOutOfDate } from '../build.mjs';

/** Takes the README's pictures from the running application: `node tools/run.mjs tools/pictures/readme.ts` */
await buildWhatIsOutOfDate(['host-dev', 'page', 'preview']);
const run = savedRun();
run.lastIndex = run.ws.getIndexByComponentName('I94NumberComponent')!;
const app = await startApplication({ data: run.stuffToSave() });
try {
  const { page } = app;
  await page.setViewportSize({ width: 1200, height: 920 });
  await page.getByRole('heading', { name: 'record numbers' }).waitFor();
  const menu = (await page.getByRole('banner').boundingBox())!.y;
  const clip = { x: 0, y: menu, width: 1200, height: 920 - menu };
  await page.screenshot({ path: 'docs/card.png', clip, animations: 'disabled' });

  await app.visit('/citizenInUS-step/4/part/1/card/1');
  const preview = await app.preview(() => page.getByRole('link', { name: 'View Form I-485' }).click());
  await preview
    .locator('.page')
    .nth(1)
    .screenshot({ path: 'docs/form.png', style: 'body { background: #fff } .page { box-shadow: none }' });
} finally {
  await app.close();
}
