import { existsSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import type { FileDialog } from '../dialogs';
import { bySystem } from './by-system';
import { appleScript, frontOwner, powershell, run } from './run';

export type SystemAnswer = { path: string | undefined } | 'no such dialog';

interface Wishes {
  readonly saves: boolean;
  readonly title: string;
  readonly name: string;
  readonly folder: string;
  readonly filterName: string;
  /** Such as "*.pdf". */
  readonly patterns: readonly string[];
}

/** Asks with the system's own file dialog. */
export function askSystemForFile(saves: boolean, dialog: FileDialog): Promise<SystemAnswer> {
  const ask = bySystem({ windows: askWindows, mac: askMac, linux: askLinux });
  return ask({
    saves,
    title: dialog.title ?? (saves ? 'Save File' : 'Open File'),
    name: basename(dialog.defaultPath),
    folder: nearestFolder(dialog.defaultPath),
    filterName: dialog.filter?.name ?? 'All files',
    patterns: dialog.filter?.extensions.map((extension) => `*.${extension}`) ?? ['*'],
  });
}

async function askWindows({ saves, title, name, folder, filterName, patterns }: Wishes): Promise<SystemAnswer> {
  const script = `${frontOwner}
    $dialog = New-Object System.Windows.Forms.${saves ? 'Save' : 'Open'}FileDialog
    $dialog.Title = $env:DIALOG_TITLE
    $dialog.FileName = $env:DIALOG_NAME
    $dialog.InitialDirectory = $env:DIALOG_FOLDER
    $dialog.Filter = $env:DIALOG_FILTER
    if ($dialog.ShowDialog($owner) -eq 'OK') { [Console]::Write($dialog.FileName) }`;
  const { failure, output } = await powershell(script, {
    DIALOG_TITLE: title,
    DIALOG_NAME: name,
    DIALOG_FOLDER: folder,
    DIALOG_FILTER: `${filterName}|${patterns.join(';')}`,
  });
  return failure ? 'no such dialog' : { path: output || undefined };
}

async function askMac({ saves, title, name, folder, patterns }: Wishes): Promise<SystemAnswer> {
  const place = 'with prompt (item 1 of argv) default location (POSIX file (item 3 of argv))';
  const question = saves
    ? `choose file name ${place} default name (item 2 of argv)`
    : `choose file ${place} of type (items 4 thru -1 of argv)`;
  const args = [title, name, folder, ...patterns.map((pattern) => pattern.replace('*.', ''))];
  const { failure, output, complaint } = await appleScript([`POSIX path of (${question})`], args);
  // The number of "User canceled".
  return failure && !complaint.includes('-128') ? 'no such dialog' : { path: output || undefined };
}

async function askLinux({ saves, title, name, folder, filterName, patterns }: Wishes): Promise<SystemAnswer> {
  const { failure, output, complaint } = await run('zenity', [
    '--file-selection',
    ...(saves ? ['--save', '--confirm-overwrite'] : []),
    `--title=${title}`,
    `--filename=${folder}/${saves ? name : ''}`,
    `--file-filter=${filterName} | ${patterns.join(' ')}`,
  ]);
  const cancelled = failure?.code === 1 && !complaint.includes('cannot open display');
  return failure && !cancelled ? 'no such dialog' : { path: output || undefined };
}

function nearestFolder(path: string): string {
  const folder = dirname(path);
  return existsSync(folder) || folder === path ? folder : nearestFolder(folder);
}
