import { join } from 'node:path';
import type { Menu, MenuItem } from '../../desktop/menu';
import type { System } from '../../desktop/system/by-system';
import { replaceData } from '../data-transfer';
import { type Host, hostFolder } from '../host';
import { log } from '../log';
import { settings } from '../settings';

const sample = join(hostFolder, '../../sample/sample1 - full.bin');

export function debugMenu(host: Host, system: System): Menu {
  const navigation: MenuItem = {
    label: 'Allow Navigation within PWK (Enable only when loading Chaport cookie)',
    checked: false,
    click: () => {
      host.navigationGuardEnabled = !navigation.checked;
    },
  };
  return {
    label: 'Debug',
    entries: [
      { label: 'Reload', accelerator: 'CmdOrCtrl+R', click: () => host.mainWindow?.reload() },
      { label: 'Reset & Reload', click: () => resetAndReload(host) },
      {
        label: 'Load Sample 1 & Reload',
        click: () => replaceData(host, () => host.userData.setDataStorageFile(sample)),
      },
      {
        label: 'Toggle Developer Tools',
        accelerator: system === 'mac' ? 'Alt+Command+I' : 'Ctrl+Shift+I',
        click: () => host.mainWindow?.toggleDeveloperTools(),
      },
      navigation,
    ],
  };
}

async function resetAndReload(host: Host): Promise<void> {
  await host.mainWindow?.clearCookie('intercom-id', settings.developmentServer);
  await host.mainWindow?.removeFromStorage('intercom-state');
  log('intercom-state removed, refreshing');
  await replaceData(host, () => host.userData.initializeDataStorageFile());
}
