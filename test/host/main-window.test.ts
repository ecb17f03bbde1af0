import { readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { startApplication, until, type RunningApplication } from '../support/application';
import { itOnLinuxOrWine } from '../support/on-system';
import { StandIns } from '../support/stand-ins';
import { testHost } from '../support/test-host';

const programs = new StandIns();
const opened = join(programs.folder, 'opened');
let app: RunningApplication;

beforeAll(async () => {
  writeFileSync(opened, '');
  programs.add('xdg-open', `echo "$1" >> "${opened}"`);
  app = await startApplication({
    program: testHost,
    environment: { PATH: programs.PATH, SECRET_PROD_CHATID_VARIABLE: '' },
  });
});

afterAll(async () => {
  await app.close();
  programs.remove();
});

describe('the bridges', () => {
  it('reach files, machine facts and encoding', async () => {
    const seen = await app.page.evaluate(() => {
      const { desktopBridge, fileBridge, pathBridge, compressionBridge } = window;
      const { joinPath } = pathBridge;
      const file = joinPath(desktopBridge.userDataDir, 'tmp', '..', 'note.txt');
      fileBridge.writeTextFile(file, 'Zoë');
      fileBridge.appendTextFile(file, ' 李');
      fileBridge.copyFile(file, joinPath(desktopBridge.userDataDir, 'copy.txt'));
      return {
        folder: desktopBridge.userDataDir,
        chatIds: [desktopBridge.secret_dev_chatid_variable, desktopBridge.secret_prod_chatid_variable],
        text: fileBridge.readTextFile(file),
        files: fileBridge.listFiles(desktopBridge.userDataDir).map(({ name }) => name),
        decoded: desktopBridge.decode(desktopBridge.encode('Zoë')),
        deflated: compressionBridge.deflateBase64('a'),
      };
    });
    expect(seen).toEqual({
      folder: expect.stringContaining(basename(app.userData)),
      chatIds: [undefined, ''],
      text: 'Zoë 李',
      files: ['copy.txt', 'data.bin', 'note.txt'],
      decoded: 'Zoë',
      deflated: 'eJxLBAAAYgBi',
    });
  });

  it.each([
    ['a missing file', () => window.fileBridge.readTextFile(`${window.desktopBridge.userDataDir}/none`)],
    ['a file beside the folder', () => window.fileBridge.writeTextFile(`${window.desktopBridge.userDataDir}.x`, '')],
    ['a way out', () => window.fileBridge.appendTextFile(`${window.desktopBridge.userDataDir}/../x`, '')],
    ['a text that nobody encoded', () => window.desktopBridge.decode('nonsense')],
    ['a document that is none', () => window.desktopBridge.downloadAsset('..\\data.bin')],
  ])('fail for %s, and the host goes on', async (_, call) => {
    await expect(app.page.evaluate(call)).rejects.toThrow();
    expect(await app.page.evaluate(() => window.desktopBridge.isDesktop)).toBe(true);
  });

  it('are closed to other senders and to the messages of other windows', async () => {
    const answers = await app.page.evaluate(async () => {
      const frame = document.createElement('iframe');
      frame.src = '/index.html';
      const loaded = new Promise((resolve) => (frame.onload = resolve));
      document.body.append(frame);
      await loaded;
      const inFrame = (frame.contentWindow as Window | null)?.desktopBridge;
      frame.remove();
      const forged = await fetch('/.desktop/encode', { method: 'POST', body: '"x"' });
      return [inFrame, forged.status];
    });
    expect(answers).toEqual([undefined, 403]);
  });
});

describe('addresses', () => {
  it('in the manner of paths give the page, missing files nothing', async () => {
    const statuses = await app.page.evaluate(async () => {
      const status = async (address: string) => (await fetch(address)).status;
      return Promise.all(['/step/1/part/1/card/1', '/missing.js', '/..%2f..%2f..%2fpackage.json'].map(status));
    });
    expect(statuses).toEqual([200, 404, 404]);
  });

  itOnLinuxOrWine.each([
    ['Outside', 'https://outside.example/help?from=pwk://PetitionWorks/'],
    ['Outside window', 'https://outside.example/window'],
    ['Mail', 'mailto:help@outside.example'],
  ])('behind "%s" open in the system browser', async (name, address) => {
    const before = app.page.url();
    await app.page.getByRole('link', { name, exact: true }).click();
    await until(() => readFileSync(opened, 'utf8').split('\n').includes(address), address);
    expect(app.page.url()).toBe(before);
  });

  itOnLinuxOrWine('of no outside kind open nowhere', async () => {
    writeFileSync(opened, '');
    await app.page.getByRole('link', { name: 'File' }).click();
    await app.page.evaluate(() => void (location.href = 'https://outside.example/by-script'));
    await until(() => readFileSync(opened, 'utf8').includes('by-script'), 'the browser');
    expect(readFileSync(opened, 'utf8')).toBe('https://outside.example/by-script\n');
  });

  itOnLinuxOrWine('that the system opens in this browser go on to its own windows', async () => {
    const session = await app.context.browser()?.newBrowserCDPSession();
    await session?.send('Target.createTarget', { url: 'https://outside.example/by-system' });
    await until(() => readFileSync(opened, 'utf8').includes('https://outside.example/by-system\n'), 'the browser');
    await expect.poll(() => app.context.pages().length).toBe(1);
  });

  it('inside stay in the window, and the menu leads back', async () => {
    const start = app.page.url();
    await app.page.getByRole('link', { name: 'Inside' }).click();
    await app.page.waitForURL('**/step/2');
    await app.chooseMenu('To Previous Card');
    await app.page.waitForURL(start);
  });
});

describe('the menu', () => {
  it('is reached and steered by keys', async () => {
    for (const key of ['F10', 'ArrowDown', 'ArrowDown', 'Enter']) await app.page.keyboard.press(key);
    await app.answerDialog('Export Data', 'Cancel');
  });

  it('cuts and pastes in the field that had the focus', async () => {
    const field = app.page.getByLabel('Answer');
    await field.fill('Zoë');
    await field.selectText();
    await app.chooseMenu('Cut');
    await expect.poll(() => field.inputValue()).toBe('');
    await app.chooseMenu('Paste');
    await expect.poll(() => field.inputValue()).toBe('Zoë');
  });

  it('leaves the arrow keys of a text field, and of no other, to the text', async () => {
    const before = app.page.url();
    await app.page.getByRole('link', { name: 'Inside' }).click();
    await app.page.getByLabel('Answer').press('Control+ArrowLeft');
    await app.page.waitForTimeout(200);
    expect(app.page.url()).toMatch(/step\/2$/);
    await app.page.getByLabel('Yes').press('Control+ArrowLeft');
    await app.page.waitForURL(before);
  });
});

it('zooms by a tenth at each press', async () => {
  await app.page.keyboard.press('Control+9');
  await app.page.keyboard.press('Control+9');
  await app.page.keyboard.press('Control+0');
  expect(await app.page.evaluate(() => Number(document.documentElement.style.zoom))).toBeCloseTo(0.9);
});

it('leaves a second start to the first', async () => {
  await expect(startApplication({ program: testHost, userData: app.userData })).rejects.toThrow("couldn't get lock");
});
