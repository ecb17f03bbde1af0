import type { Menu } from '../../desktop/menu';
import type { Host } from '../host';

export function editMenu(host: Host): Menu {
  return {
    label: 'Edit',
    entries: [
      'separator',
      { label: 'Cut', accelerator: 'CmdOrCtrl+X', role: 'cut' },
      { label: 'Copy', accelerator: 'CmdOrCtrl+C', role: 'copy' },
      { label: 'Paste', accelerator: 'CmdOrCtrl+V', role: 'paste' },
      'separator',
      { label: 'To Previous Card', accelerator: 'CmdOrCtrl+Left', click: () => host.mainWindow?.goBack() },
    ],
  };
}
