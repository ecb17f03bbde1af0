import { expect, it } from 'vitest';
import { startApplication, type RunningApplication } from '../support/application';
import { testHost } from '../support/test-host';

it.each<[string, (app: RunningApplication) => Promise<unknown>]>([
  ['the menu quits', async (app) => [await app.chooseMenu('Save and Quit'), await app.ended()]],
  ['the window closes', async (app) => [await app.page.close({ runBeforeUnload: true }), await app.ended()]],
  ['the system ends the application', (app) => app.quit()],
  ['the page is loaded again', (app) => app.page.reload()],
])('writes what is pending when %s', async (_, leave) => {
  const app = await startApplication({ program: testHost, data: { answer: 'before' } });
  await app.page.getByLabel('Answer').fill('after');
  await leave(app);
  expect(app.readData()).toEqual({ answer: 'after' });
  await app.close();
});

it('keeps the data file whole when the host dies in the middle of writing', async () => {
  let app = await startApplication({ program: testHost, data: { answer: '' } });
  const { userData } = app;
  const seen = new Set<string>();
  for (const round of [0, 1, 2, 3]) {
    const writing = app.page.evaluate((name) => {
      const { desktopBridge, fileBridge, pathBridge } = window;
      const file = pathBridge.joinPath(desktopBridge.userDataDir, 'data.bin');
      for (let count = 0; count < 1000; count++) {
        const all = `${name} ${count} `.repeat(10_000);
        fileBridge.writeTextFile(file, desktopBridge.encode(JSON.stringify({ answer: '', all })));
      }
    }, `round ${round}`);
    writing.catch(() => undefined);
    await new Promise((resolve) => setTimeout(resolve, 300 + 70 * round));
    await app.kill();
    const { all } = app.readData<{ all: string }>();
    const [part = ''] = /^round \d+ \d+ /.exec(all) ?? [];
    expect(all).toBe(part.repeat(10_000));
    seen.add(part);
    app = await startApplication({ program: testHost, userData });
  }
  await app.close();
  expect(seen.size).toBe(4);
});
