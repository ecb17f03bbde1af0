import { existsSync } from 'node:fs';
import type { Server } from 'node:net';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Desktop } from '../desktop/desktop';
import { userDataFolder } from '../desktop/system/folders';
import type { DesktopWindow } from '../desktop/window';
import { allowsDeveloperTools } from './developer-tools';
import { applicationId, applicationName, developmentMark } from './identity';
import { logError } from './log';
import { OfficialPages } from './official-pages';
import { outsideHosts } from './outside-hosts';
import { buildFlags } from './settings';
import type { StartOptions } from './start-options';
import type { Updates } from './updates';
import { UserDataStore } from './user-data';

/** The folder of the host's own files, with the packaged pages and documents beside them. */
export const hostFolder = dirname(fileURLToPath(import.meta.url));

/** What the concerns of the host share while it runs. */
export class Host {
  readonly userData: UserDataStore;
  readonly desktop: Desktop;
  readonly officialPages: OfficialPages;
  /** Held as long as this is the only instance. */
  instanceLock?: Server;
  /** None before the application is ready. */
  mainWindow?: DesktopWindow;
  /** Production builds with a feed only. */
  updates?: Updates;
  /** Whether links that leave the page are held back. */
  navigationGuardEnabled = true;
  private asking = false;
  private ending?: Promise<never>;
  private afterwards?: () => void;

  constructor(
    readonly options: StartOptions,
    browser: string,
  ) {
    const folder =
      options.userData ?? userDataFolder(applicationName + (options.developmentPage ? developmentMark : ''));
    this.userData = new UserDataStore(folder, packagedAssetsFolder());
    this.officialPages = new OfficialPages(hostFolder, this.userData.zipDir);
    this.desktop = new Desktop({
      program: browser,
      profile: join(folder, 'browser'),
      appId: applicationId,
      headless: options.headless,
      outsideHosts: outsideHosts(),
      debugPort: allowsDeveloperTools(options) ? (options.debugPort ?? 0) : undefined,
    });
  }

  /** The pages first write what is pending. If the main one cannot, it stays, and `askWhetherToLose` follows. */
  async quit(afterwards?: () => void): Promise<void> {
    this.afterwards = afterwards;
    if ((await this.mainWindow?.close(true)) !== false) await this.end();
  }

  async askWhetherToLose(): Promise<void> {
    if (this.asking) return;
    this.asking = true;
    const pressed = await this.desktop.dialogs.message(this.mainWindow, {
      kind: 'warning',
      message: 'Your latest answers are not saved',
      detail:
        'PetitionWorks cannot write to the disk. Please go back and check that the disk is not full: PetitionWorks then saves your answers. If you close PetitionWorks now, the latest ones are lost.',
      buttons: ['Go Back', 'Close Without Saving'],
      defaultButton: 0,
    });
    this.asking = false;
    if (pressed === 1) await this.end();
    this.afterwards = undefined;
  }

  /** Quits without a question. The pages still write what they can. */
  end(): Promise<never> {
    this.ending ??= this.closeEverything();
    return this.ending;
  }

  get isEnding(): boolean {
    return this.ending !== undefined;
  }

  private async closeEverything(): Promise<never> {
    try {
      await this.desktop.quit();
      this.instanceLock?.close();
      this.afterwards?.();
    } catch (error) {
      logError('did not quit in order', error);
    }
    process.exit(0);
  }
}

/** The downloadable documents; development builds take them fresh from the maker's documents, where these are. */
function packagedAssetsFolder(): string {
  const documents = join(hostFolder, '../../documents/downloadable-files');
  return buildFlags.development && existsSync(documents) ? documents : join(hostFolder, 'userData/assets');
}
