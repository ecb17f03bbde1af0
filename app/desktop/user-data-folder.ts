import { execFile } from 'node:child_process';
import { homedir } from 'node:os';
import { isAbsolute, join } from 'node:path';
import { promisify } from 'node:util';

/** The system's place for what one user's copy of an application keeps. */
export function userDataFolder(applicationName: string): string {
  const { APPDATA, XDG_CONFIG_HOME } = process.env;
  if (process.platform === 'win32') return join(APPDATA ?? join(homedir(), 'AppData', 'Roaming'), applicationName);
  if (process.platform === 'darwin') return join(homedir(), 'Library', 'Application Support', applicationName);
  return join(XDG_CONFIG_HOME || join(homedir(), '.config'), applicationName);
}

let documents: Promise<string> | undefined;

/** Where the system has the user's documents, which is not always "Documents". */
export function documentsFolder(): Promise<string> {
  documents ??= askSystemForDocuments().catch(() => join(homedir(), 'Documents'));
  return documents;
}

async function askSystemForDocuments(): Promise<string> {
  const windowsScript = `
    [Console]::OutputEncoding = [Text.Encoding]::UTF8
    [Environment]::GetFolderPath('MyDocuments')`;
  const [program, ...args] =
    process.platform === 'win32'
      ? ['powershell', '-NoProfile', '-Command', windowsScript]
      : ['xdg-user-dir', 'DOCUMENTS'];
  const { stdout } = await promisify(execFile)(program!, args);
  const folder = stdout.trim();
  if (!isAbsolute(folder) || folder === homedir()) throw new Error('the system has no folder for documents');
  return folder;
}
