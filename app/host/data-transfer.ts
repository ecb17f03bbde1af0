import { exportFileFilter, exportFileName } from './export-file';
import type { Host } from './host';
import { log } from './log';
import { loadMainPage } from './main-window';

/**
 * Lets the page write what is pending and leave, then puts other data in its place, then loads the page with it. The
 * page that leaves must not write over the new data.
 */
export async function replaceData<Result>(host: Host, replace: () => Result): Promise<Result> {
  await host.mainWindow?.leavePage();
  const result = replace();
  await loadMainPage(host);
  return result;
}

export async function importData(host: Host): Promise<void> {
  const { dialogs } = host.desktop;
  const pressed = await dialogs.message(host.mainWindow, {
    kind: 'warning',
    message: 'Import Data',
    detail:
      'You are about to import PetitionWorks from a file. Your current data will be overwritten, and the application will restart.',
    buttons: ['Cancel', 'Proceed to Import'],
    defaultButton: 1,
  });
  if (pressed !== 1) return;
  const path = await dialogs.openFile({
    title: 'Import File...',
    defaultPath: exportFileName,
    filter: exportFileFilter,
  });
  log('selected', path === undefined ? [] : [path]);
  if (path === undefined) return;
  if (await replaceData(host, () => host.userData.importDataFile(path))) return;
  await showFailure(
    host,
    'The data could not be imported',
    `${path} is not a complete PetitionWorks data file, or it could not be read. Your current data is unchanged.`,
  );
}

export async function exportData(host: Host): Promise<void> {
  const { dialogs } = host.desktop;
  const pressed = await dialogs.message(host.mainWindow, {
    kind: 'warning',
    message: 'Export Data',
    detail:
      'You are about to save PetitionWorks to a file. This file will contain all the data you entered, including sensitive data such as social security numbers. Please keep it safe and secure.',
    buttons: ['Cancel', 'Proceed to Export'],
    defaultButton: 1,
  });
  if (pressed !== 1) return;
  const path = await dialogs.saveFile({
    title: 'Export File...',
    defaultPath: exportFileName,
    filter: exportFileFilter,
  });
  if (path === undefined || host.userData.exportDataFile(path)) return;
  await showFailure(host, 'The data could not be exported', `${path} could not be written. Nothing was saved there.`);
}

async function showFailure({ desktop, mainWindow }: Host, message: string, detail: string): Promise<void> {
  await desktop.dialogs.message(mainWindow, { kind: 'error', message, detail, buttons: ['OK'], defaultButton: 0 });
}
