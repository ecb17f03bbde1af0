import { spawn } from 'node:child_process';
import { basename, join } from 'node:path';
import type { MenuItem } from '../desktop/menu';
import { InstalledVersions } from '../desktop/installed-versions';
import { thisSystem } from '../desktop/system/by-system';
import { UpdateClient } from '../desktop/update-client';
import { type Host, hostFolder } from './host';
import { version } from './identity';
import { settings } from './settings';
import { Updates } from './updates';

/** None when the build has no key to check updates with, or no feed, or when this copy is not an installed one. */
export function prepareUpdates(host: Host, menuItem: MenuItem): Updates | undefined {
  const override = host.options.updateOverride;
  const { updateFeed, updatePublicKey } = settings;
  if (!updatePublicKey || !(updateFeed || override?.startsWith('http'))) return undefined;
  const [program = '', ...switches] = process.argv.slice(1);
  const versions = new InstalledVersions(hostFolder, basename(program));
  if (!versions.exist) return undefined;
  const client = new UpdateClient({ currentVersion: version, publicKey: updatePublicKey, versions });
  return new Updates({
    client,
    override,
    system: thisSystem(),
    logFile: join(host.userData.userDataDir, 'update.log'),
    isReady: () => host.mainWindow !== undefined,
    enableMenuItem: (enabled) => {
      menuItem.enabled = enabled;
      void host.mainWindow?.refreshMenus();
    },
    ask: (box) => host.desktop.dialogs.message(host.mainWindow, box),
    restartWithUpdate: () =>
      void host.quit(() => {
        let folder = hostFolder;
        try {
          folder = client.install();
        } finally {
          const inFolder = (path: string) => join(folder, basename(path));
          const args = [inFolder(program), ...switches];
          spawn(inFolder(process.execPath), args, { detached: true, stdio: 'ignore' }).unref();
        }
      }),
  });
}
