import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { findBrowser } from '../app/desktop/system/find-browser';
import { encode } from '../app/host/encoded-text';
import { removeFolder, startApplication } from './support/application';
import { itOnLinux } from './support/on-system';
import { savedRun } from './support/saved-run';
import { StandIns } from './support/stand-ins';

it('opens its own pages without an error', async () => {
  const app = await startApplication();
  const errors: Error[] = [];
  app.context.on('weberror', (error) => errors.push(error.error()));
  const heading = app.page.getByRole('heading').first();
  // Its first route would call the reload off.
  await heading.waitFor();
  await app.page.reload();
  await heading.waitFor();
  const request = {
    formName: 'i-130-2024-b',
    debugMode: false,
    mapping: { boxValues: [], overflowAdditionalInfos: [] },
  };
  const preview = await app.preview(() =>
    app.page.evaluate((payload) => {
      void window.desktopBridge.sendMessageToMain('print-preview-request', payload as never);
    }, request),
  );
  await preview.waitForLoadState();
  expect(await preview.title()).toBe('PetitionWorks PDF Viewer');
  expect(errors).toEqual([]);
  await app.close();
});

it('says so when the page cannot start', async () => {
  const app = await startApplication();
  await app.page.addInitScript(() => {
    const listen = EventTarget.prototype.addEventListener;
    window.addEventListener = function (this: EventTarget, ...[type, ...rest]: Parameters<typeof listen>) {
      if (type === 'beforeunload') throw new Error('a fault in the store');
      listen.call(this, type, ...rest);
    };
  });
  await app.page.reload();
  expect(await app.page.getByRole('alert').innerText()).toContain('PetitionWorks could not start');
  await app.close();
});

itOnLinux.each([
  ['there is no browser', { PWK_BROWSER: '/none' }, 'Please install one of them'],
  ['its folder cannot be made', { PWK_USER_DATA: '/dev/null/data' }, 'Your answers are unchanged'],
])('says so in a window of the system when %s', async (_, environment, advice) => {
  const programs = new StandIns();
  const dialog = programs.add('zenity', 'echo "$@" > "$0 shows"');
  const started = startApplication({ environment: { PATH: programs.PATH, PWK_HEADLESS: '', ...environment } });
  await expect(started).rejects.toThrow('could not start:');
  expect(readFileSync(`${dialog} shows`, 'utf8')).toContain(advice);
  programs.remove();
});

/** A stand-in for the browser, which does something before it may start the real one. */
async function startWithBrowser(script: string) {
  const programs = new StandIns();
  const browser = programs.add('browser', `${script}\nexec "${findBrowser()}" "$@"`);
  try {
    return await startApplication({ environment: { PWK_BROWSER: browser } });
  } finally {
    programs.remove();
  }
}

itOnLinux('starts the browser again when it ends at once to renew itself', async () => {
  const app = await startWithBrowser('test -e "$0 is new" || { touch "$0 is new"; exit; }');
  await app.page.getByRole('heading').first().waitFor();
  await app.close();
});

itOnLinux('says so when a rule forbids what it needs of the browser', async () => {
  const refusal = 'echo "DevTools remote debugging is disallowed by the system admin." >&2; exec sleep 60';
  await expect(startWithBrowser(refusal)).rejects.toThrow('could not start: DeafBrowserError');
});

it('offers the copies when the data file is lost, and goes on with the chosen one', async () => {
  const userData = mkdtempSync(join(tmpdir(), 'pwk-'));
  mkdirSync(join(userData, 'backup'));
  const copy = join(userData, 'backup', 'replaced-2025-03-07T14-05-09-data.bin');
  writeFileSync(copy, encode(JSON.stringify(savedRun().stuffToSave())));
  const app = await startApplication({ userData });
  await app.page.getByRole('button', { name: 'Use this copy' }).click();
  await app.page.waitForURL('**/step/**');
  await app.quit();
  await removeFolder(userData);
});
