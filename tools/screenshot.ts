import { join } from 'node:path';
import { begunRun, savedRun } from '../test/support/saved-run';
import { startApplication } from '../test/support/application';
import { buildWhatIsOutOfDate } from './build.mjs';

/**
 * Pictures of pages as the couple sees them, at 1500 by 1000 and 700 wide:
 *
 *   node tools/run.mjs tools/screenshot.ts FOLDER empty|filled|errors ADDRESS...
 */
const [folder = '.', state = 'filled', ...addresses] = process.argv.slice(2);
await buildWhatIsOutOfDate(['host-dev', 'page', 'preview']);

const run = state === 'filled' ? savedRun() : begunRun();
if (state === 'errors') for (const card of Object.values(run.cardStash)) card.dirty = true;
const app = await startApplication({ data: run.stuffToSave() });
try {
  for (const address of addresses) {
    await app.visit(address);
    await app.page.waitForLoadState('networkidle');
    for (const [width, height] of [
      [1500, 1000],
      [700, 1000],
    ] as const) {
      await app.page.setViewportSize({ width, height });
      await app.page.waitForTimeout(300);
      const name = `${address.slice(1).replaceAll('/', '-')}-${state}-${width}.png`;
      await app.page.screenshot({ path: join(folder, name), fullPage: true });
      console.log(join(folder, name));
    }
  }
} finally {
  await app.close();
}
