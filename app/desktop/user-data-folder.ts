import { homedir } from 'node:os';
import { join } from 'node:path';

/** The system's place for what one user's copy of an application keeps. */
export function userDataFolder(applicationName: string): string {
  const { APPDATA, XDG_CONFIG_HOME } = process.env;
  if (process.platform === 'win32') return join(APPDATA ?? join(homedir(), 'AppData', 'Roaming'), applicationName);
  if (process.platform === 'darwin') return join(homedir(), 'Library', 'Application Support', applicationName);
  return join(XDG_CONFIG_HOME || join(homedir(), '.config'), applicationName);
}

export function documentsFolder(): string {
  return join(homedir(), 'Documents');
}
