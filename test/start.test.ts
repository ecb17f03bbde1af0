import { afterAll, beforeAll, expect, it } from 'vitest';
import { startApplication, type RunningApplication } from './support/application';

let app: RunningApplication;
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.close());

it('gives the main page its bridges', async () => {
  const seen = await app.page.evaluate(() => {
    const { desktopBridge, fileBridge, pathBridge, compressionBridge } = window;
    const file = pathBridge.joinPath(desktopBridge.userDataDir, 'backup', '..', 'note.txt');
    fileBridge.writeTextFile(file, 'Zoë');
    fileBridge.appendTextFile(file, ' 李');
    return {
      folder: desktopBridge.userDataDir,
      text: fileBridge.readTextFile(file),
      decoded: desktopBridge.decode(desktopBridge.encode('Zoë')),
      deflated: compressionBridge.deflateBase64('a'),
    };
  });
  expect(seen).toEqual({ folder: app.userData, text: 'Zoë 李', decoded: 'Zoë', deflated: 'eJxLBAAAYgBi' });
});
