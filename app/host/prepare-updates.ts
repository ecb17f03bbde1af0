import { spawn } from 'node:child_process';
import { basename, join } from 'node:path';
import type { MenuItem } from '../desktop/menu';
import { UpdateClient } from '../desktop/update-client';
import { type Host, hostFolder } from './host';
import { version } from './identity';
import { settings } from './settings';
import { Updates } from './updates';

/** None when the build has no key to check updates with, or no feed. */
export function prepareUpdates(host: Host, menuItem: MenuItem): Updates | undefined {
  const override = host.options.updateOverride;
  const { updateFeed, updatePublicKey } = settings;
  if (!updatePublicKey || !(updateFeed || override?.startsWith('http'))) return undefined;
  const program = process.argv[1] ?? '';
  const client = new UpdateClient({
    currentVersion: version,
    publicKey: updatePublicKey,
    folder: hostFolder,
    program: basename(program),
  });
  return new Updates({
    client,
    override,
    platform: process.platform,
    logFile: join(host.userData.userDataDir, 'update.log'),
    isReady: () => host.mainWindow !== undefined,
    enableMenuItem: (enabled) => {
      menuItem.enabled = enabled;
      void host.mainWindow?.refreshMenus();
    },
    ask: (box) => host.desktop.dialogs.message(host.mainWindow, box),
    restartWithUpdate: () =>
      void host.quit(() => {
        try {
          client.install();
        } finally {
          spawn(process.execPath, process.argv.slice(1), { detached: true, stdio: 'ignore' }).unref();
        }
      }),
  });
}
