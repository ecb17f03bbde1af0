import { homedir } from 'node:os';
import { isAbsolute, join } from 'node:path';
import { bySystem } from './by-system';
import { powershell, run } from './run';

/** The system's place for what one user's copy of an application keeps. */
export function userDataFolder(applicationName: string): string {
  const { APPDATA, XDG_CONFIG_HOME } = process.env;
  const place = bySystem({
    windows: APPDATA ?? join(homedir(), 'AppData', 'Roaming'),
    mac: join(homedir(), 'Library', 'Application Support'),
    linux: XDG_CONFIG_HOME || join(homedir(), '.config'),
  });
  return join(place, applicationName);
}

let documents: Promise<string> | undefined;

/** Where the system has the user's documents, which is not always "Documents". */
export function documentsFolder(): Promise<string> {
  documents ??= askSystemForDocuments();
  return documents;
}

async function askSystemForDocuments(): Promise<string> {
  const usual = join(homedir(), 'Documents');
  const { output } = await bySystem({
    windows: () => powershell("[Environment]::GetFolderPath('MyDocuments')"),
    mac: async () => ({ output: usual }),
    linux: () => run('xdg-user-dir', ['DOCUMENTS']),
  })();
  // Linux names the home folder when it knows none for documents.
  return isAbsolute(output) && output !== homedir() ? output : usual;
}
