import type { Menu, MenuItem } from '../../desktop/menu';
import type { System } from '../../desktop/system/by-system';
import { exportData, importData } from '../data-transfer';
import type { Host } from '../host';
import { applicationName, version } from '../identity';

export function fileMenu(host: Host, updateMenuItem: MenuItem | undefined, system: System): Menu {
  const mac = system === 'mac';
  return {
    label: 'File',
    entries: [
      ...(mac ? [{ label: `About ${applicationName}`, click: () => showAbout(host) }, 'separator' as const] : []),
      { label: 'Import Data', click: () => importData(host) },
      { label: 'Export Data', click: () => exportData(host) },
      ...(updateMenuItem && !mac ? ['separator' as const, updateMenuItem] : []),
      'separator',
      { label: 'Save and Quit', accelerator: 'CmdOrCtrl+q', click: () => host.quit() },
    ],
  };
}

async function showAbout({ desktop, mainWindow }: Host): Promise<void> {
  const detail = `Version ${version}`;
  await desktop.dialogs.message(mainWindow, {
    kind: 'info',
    message: applicationName,
    detail,
    buttons: ['OK'],
    defaultButton: 0,
  });
}
