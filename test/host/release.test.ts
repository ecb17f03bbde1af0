import { execFileSync } from 'node:child_process';
import { generateKeyPairSync } from 'node:crypto';
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { smallBlank } from '../../app/blanks/testing/small-blank';
import type { PrintPreviewRequest } from '../../app/common/print-messages';
import { findBrowser } from '../../app/desktop/system/find-browser';
import { version } from '../../app/host/identity';
import { packRelease } from '../../tools/pack-release.mjs';
import { connectToWindows, startApplication, until } from '../support/application';
import { itNotOnWindows } from '../support/on-system';
import { buildTestHost } from '../support/test-host';

const { publicKey, privateKey } = generateKeyPairSync('ed25519', {
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
});
const built = 'dist/test-release/app';
/** Stands for the maker's servers: the update feed and the static files. */
const files = mkdtempSync(join(tmpdir(), 'pwk-feed-'));
const home = mkdtempSync(join(tmpdir(), 'Ana & Tom’s papers '));
const installed = join(home, 'PetitionWorks Marriage Edition');
let server: Server;
let environment: Record<string, string>;
let startFile: string;

beforeAll(async () => {
  server = createServer(({ url = '' }, response) => {
    response.setHeader('access-control-allow-origin', '*');
    const file = join(files, url);
    if (existsSync(file)) response.end(readFileSync(file));
    else response.writeHead(404).end();
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const settings = {
    updatePublicKey: publicKey,
    devToolsAccess: 'open',
    cdn: 'https://cdn.example',
    staticServer: origin,
  };
  environment = {
    SECRET_DEVTOOLS_VARIABLE: 'open',
    JQWHLQKWHGLASKDHFASFFFFFXXX: origin,
    PATH: '',
    PWK_BROWSER: findBrowser() ?? '',
  };

  rmSync('dist/test-release', { recursive: true, force: true });
  await buildTestHost(built, false, settings);
  const newer = 'dist/test-release/newer';
  await buildTestHost(newer, false, settings);
  replaceIn(join(newer, 'pwk/index.html'), 'Page bar', 'The version that the update brings');
  replaceIn(join(newer, 'main.mjs'), version, '99.0.0');
  const [archive] = await Promise.all([
    packRelease({ application: built, version, folder: 'dist/test-release/archive' }),
    packRelease({ application: newer, version: '99.0.0', folder: files, privateKey }),
  ]);
  execFileSync('tar', ['-xf', archive, '-C', home]);
  startFile = join(installed, readdirSync(installed).find((name) => name.startsWith('PetitionWorks')) ?? '');
});

function replaceIn(file: string, text: string, by: string): void {
  writeFileSync(file, readFileSync(file, 'utf8').replaceAll(text, by));
}

afterAll(() => {
  server.close();
  for (const folder of [files, home]) rmSync(folder, { recursive: true });
});

it('takes the chat and help loader from the static-file server, and reaches only the hosts of the settings', async () => {
  writeFileSync(join(files, 'helmet'), 'window.loaded = true;');
  const app = await startApplication({
    program: join(built, 'main.mjs'),
    environment: { SECRET_DEVTOOLS_VARIABLE: 'open' },
  });
  await app.page.addScriptTag({ url: 'https://cdn.example/assets/helmet' });
  expect(await app.page.evaluate('window.loaded')).toBe(true);

  const failures = new Map<string, string | undefined>();
  app.page.on('requestfailed', (request) => failures.set(request.url(), request.failure()?.errorText));
  const [named, other] = ['https://cdn.example/elsewhere', 'https://outside.example/'];
  await app.page.evaluate((urls) => Promise.allSettled(urls.map((url) => fetch(url))), [named, other]);
  await expect.poll(() => failures.get(other)).toBe('net::ERR_PROXY_CONNECTION_FAILED');
  await expect.poll(() => failures.get(named)).toMatch(/NAME_NOT_RESOLVED|INTERNET_DISCONNECTED/);
  await app.close();
});

itNotOnWindows(
  'shows the edition of a form that is published after the release, from the next preview on',
  async () => {
    writeFileSync(join(files, 'g-1145.pdf'), smallBlank([['e-Notification', ['1.', 'Your Name', 'text']]]));
    const { JQWHLQKWHGLASKDHFASFFFFFXXX: PWK_BLANKS, ...others } = environment;
    const app = await startApplication({ startFile, environment: { ...others, PWK_BLANKS: PWK_BLANKS! } });
    const folder = () => app.page.evaluate(() => window.desktopBridge.officialForms['G-1145']?.folder);
    await until(async () => (await folder()) !== undefined, 'the new edition');
    const request = { formName: 'g-1145' } as PrintPreviewRequest;
    const preview = await app.preview(() =>
      app.page.evaluate((wanted) => window.desktopBridge.sendMessageToMain('print-preview-request', wanted), request),
    );
    const picture = await preview.evaluate(async (url) => (await fetch(url)).text(), `pages/${await folder()}/1.svg`);
    expect(picture).toContain('<svg');
    await app.close();
  },
);

itNotOnWindows('refuses an update in which one byte was changed', async () => {
  const archive = join(files, readdirSync(files).find((name) => name.includes('-update.')) ?? '');
  const sound = readFileSync(archive);
  const changed = Buffer.from(sound);
  changed.writeUInt8(changed.readUInt8(5000) ^ 1, 5000);
  writeFileSync(archive, changed);
  const app = await startApplication({ startFile, environment });
  await until(() => app.hostLog.includes('is not the signed archive'), 'the refusal');
  expect(existsSync(join(installed, 'program/99.0.0/main.mjs'))).toBe(false);
  await app.close();
  writeFileSync(archive, sound);
});

itNotOnWindows(
  'starts without an installed Node.js, and updates itself when the user agrees, with the last answer saved',
  async () => {
    const app = await startApplication({ startFile, environment, data: { answer: 'before' } });
    await app.page.getByLabel('Answer').fill('after');
    await app.answerDialog('Update Available', 'Not Now');
    await app.chooseMenu('Update PetitionWorks');
    await app.answerDialog('Update Available', 'Update and Restart');
    await app.ended();

    const { browser, page } = await connectToWindows(app.userData);
    expect(await page.getByRole('banner').textContent()).toBe('The version that the update brings');
    expect(await page.getByLabel('Answer').inputValue()).toBe('after');
    const ended = new Promise((resolve) => browser.on('disconnected', resolve));
    await page.close({ runBeforeUnload: true });
    await ended;
    await app.close();
  },
);
