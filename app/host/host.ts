import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Desktop } from '../desktop/desktop';
import type { DesktopWindow } from '../desktop/window';
import { buildFlags } from './settings';
import type { StartOptions } from './start-options';
import type { UserDataStore } from './user-data';

/** The folder of the host's own files, with the packaged pages and documents beside them. */
export const hostFolder = dirname(fileURLToPath(import.meta.url));

/** The downloadable documents; development builds take them fresh from the maker's documents, where these are. */
export function packagedAssetsFolder(): string {
  const documents = join(hostFolder, '../../documents/downloadable-files');
  return buildFlags.development && existsSync(documents) ? documents : join(hostFolder, 'userData/assets');
}

/** What the concerns of the host share while it runs. */
export interface Host {
  readonly options: StartOptions;
  readonly desktop: Desktop;
  readonly userData: UserDataStore;
  /** None before the application is ready. */
  mainWindow?: DesktopWindow;
  /** Whether links that leave the page are held back. */
  navigationGuardEnabled: boolean;
  readonly quit: () => Promise<void>;
}
