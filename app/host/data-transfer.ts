import { readFileSync } from 'node:fs';
import { decode } from './encoded-text';
import { exportFileFilter, exportFileName, unpackExportFile } from './export-file';
import type { Host } from './host';
import { log, logError } from './log';
import { loadMainPage } from './main-window';

/**
 * Lets the page write what is pending and leave, then puts other data in its place, then loads the page with it. The
 * page that leaves must not write over the new data; one that cannot write stays, and nothing is replaced.
 */
export async function replaceData(host: Host, replace: () => boolean | void): Promise<boolean | void> {
  if ((await host.mainWindow?.leavePage()) === false) return;
  const isReplaced = replace();
  await loadMainPage(host);
  return isReplaced;
}

let lastTransfer = Promise.resolve();

/** One at a time: the next begins when the dialogs of the one before are closed. */
function inTurn(transfer: (host: Host) => Promise<void>): (host: Host) => Promise<void> {
  return (host) => {
    const next = lastTransfer.then(() => transfer(host));
    lastTransfer = next.catch(() => undefined);
    return next;
  };
}

export const importData = inTurn(async (host) => {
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
  const refuse = (reason: string) =>
    showFailure(host, 'The data could not be imported', `${reason} Your current answers are unchanged.`);
  if (!(await canBeLoaded(host, path))) {
    await refuse(
      `PetitionWorks cannot read ${path}. It may be damaged, or come from a newer PetitionWorks. Please choose another file, or update PetitionWorks.`,
    );
  } else if ((await replaceData(host, () => host.userData.importDataFile(path))) === false) {
    await refuse('Please check that the disk is not full, then try again.');
  }
});

/** Whether the next start would take up what the file carries; an empty one makes it begin a new run. */
async function canBeLoaded({ options }: Host, path: string): Promise<boolean> {
  try {
    const text = unpackExportFile(readFileSync(path, 'utf8'));
    if (text === '') return true;
    const { isSavedRun, readRecord } = await import('../pwk/store/data-file-loader');
    const content = readRecord(text, options.developmentPage ? null : decode, { note: log, noteDamage: log });
    return content === 'new run' || isSavedRun(content);
  } catch (error) {
    logError(`couldn't import ${path}: ${String(error)}`);
    return false;
  }
}

export const exportData = inTurn(async (host) => {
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
  await showFailure(
    host,
    'The data could not be exported',
    `${path} could not be written. Nothing was saved there. Please choose another folder, or check that the disk is not full.`,
  );
});

async function showFailure({ desktop, mainWindow }: Host, message: string, detail: string): Promise<void> {
  await desktop.dialogs.message(mainWindow, { kind: 'error', message, detail, buttons: ['OK'], defaultButton: 0 });
}
