import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import type { FileDialog } from './dialogs';

export type SystemAnswer = { path: string | undefined } | 'no such dialog';

/** Asks with the system's own file dialog; every value goes to it as an argument or a variable, never as a command. */
export function askSystemForFile(saves: boolean, dialog: FileDialog): Promise<SystemAnswer> {
  const folder = nearestFolder(dialog.defaultPath);
  const name = basename(dialog.defaultPath);
  const title = dialog.title ?? (saves ? 'Save File' : 'Open File');
  const extension = dialog.filter?.extension ?? '*';
  const filterName = dialog.filter?.name ?? 'All files';
  switch (process.platform) {
    case 'darwin':
      return ask('osascript', [...macScript(saves), title, name, folder, extension]);
    case 'win32':
      return ask('powershell', ['-NoProfile', '-STA', '-Command', windowsScript(saves)], {
        DIALOG_TITLE: title,
        DIALOG_NAME: name,
        DIALOG_FOLDER: folder,
        DIALOG_FILTER: `${filterName}|*.${extension}`,
      });
    default:
      return ask('zenity', [
        '--file-selection',
        ...(saves ? ['--save', '--confirm-overwrite'] : []),
        `--title=${title}`,
        `--filename=${folder}/${saves ? name : ''}`,
        `--file-filter=${filterName} | *${dialog.filter ? `.${extension}` : ''}`,
      ]);
  }
}

/** A dialog that is cancelled ends with 1 too; on macOS that is error -128. */
const failure = /syntax error|cannot open display|execution error(?!.*-128)/i;

function ask(program: string, args: string[], variables: Record<string, string> = {}): Promise<SystemAnswer> {
  return new Promise((resolve) => {
    const dialog = execFile(program, args, { env: { ...process.env, ...variables } }, (error, output, complaint) => {
      process.off('exit', close);
      const path = output.replace(/\r?\n$/, '');
      const answered = !error || (error.code === 1 && !failure.test(complaint));
      resolve(answered ? { path: path || undefined } : 'no such dialog');
    });
    const close = () => dialog.kill();
    process.once('exit', close);
  });
}

function macScript(saves: boolean): string[] {
  const place = 'with prompt (item 1 of argv) default location (POSIX file (item 3 of argv))';
  const question = saves
    ? `choose file name ${place} default name (item 2 of argv)`
    : `choose file ${place} of type {item 4 of argv}`;
  return ['-e', 'on run argv', '-e', `POSIX path of (${question})`, '-e', 'end run'];
}

function windowsScript(saves: boolean): string {
  return `
    [Console]::OutputEncoding = [Text.Encoding]::UTF8
    Add-Type -AssemblyName System.Windows.Forms
    $dialog = New-Object System.Windows.Forms.${saves ? 'Save' : 'Open'}FileDialog
    $dialog.Title = $env:DIALOG_TITLE
    $dialog.FileName = $env:DIALOG_NAME
    $dialog.InitialDirectory = $env:DIALOG_FOLDER
    $dialog.Filter = $env:DIALOG_FILTER
    if ($dialog.ShowDialog() -eq 'OK') { [Console]::Write($dialog.FileName) }`;
}

function nearestFolder(path: string): string {
  const folder = dirname(path);
  return existsSync(folder) || folder === path ? folder : nearestFolder(folder);
}
