import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { Desktop } from './desktop/desktop';
import { findBrowser } from './desktop/find-browser';
import { takeSingleInstanceLock } from './desktop/single-instance';
import { userDataFolder } from './desktop/user-data-folder';
import { allowsDeveloperTools } from './host/developer-tools';
import { type Host, packagedAssetsFolder } from './host/host';
import { applicationId, applicationName, version } from './host/identity';
import { log, logError } from './host/log';
import { loadMainPage, openMainWindow } from './host/main-window';
import { buildAppMenu } from './host/menu/app-menu';
import { buildFlags } from './host/settings';
import { readStartOptions } from './host/start-options';
import { UserDataStore } from './host/user-data';

async function start(): Promise<void> {
  const options = readStartOptions(process.argv.slice(2), process.env);
  const userData = new UserDataStore(options.userData ?? userDataFolder(applicationName), packagedAssetsFolder());
  const browser = findBrowser(options.browser);
  if (!browser) {
    logError('PetitionWorks needs Chromium, Google Chrome or Microsoft Edge. Please install one of them.');
    process.exit(1);
  }
  const mayDebug = allowsDeveloperTools({ options });
  const desktop = new Desktop({
    browser,
    profile: join(userData.userDataDir, 'browser'),
    appId: applicationId,
    headless: options.headless,
    debugPort: mayDebug ? (options.debugPort ?? 0) : undefined,
  });
  const host: Host = { options, desktop, userData, navigationGuardEnabled: true, quit: () => quit(host) };
  const { menus } = buildAppMenu(host, async () => undefined);

  log('Starting version', version);
  if (!(await takeSingleInstanceLock(userData.userDataDir, () => void host.mainWindow?.focus()))) {
    log("couldn't get lock, this may be second instance, quitting");
    process.exit(0);
  }
  log('first instance. preventing second instance.');
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => void host.quit());
  desktop.on('all-windows-closed', () => {
    log('all windows closed');
    void host.quit();
  });

  userData.initializeUserDataDir();
  if (!existsSync(userData.dataStorageFile)) {
    log('initializing data storage b/c this is a new run');
    userData.initializeDataStorageFile();
  }
  if (options.developerTools) log('devtools allowed');
  if (options.moduleAccess) log('nodeint allowed');
  const mainWindow = await openMainWindow(host, menus);
  mainWindow.on('closed', () => {
    log('main window closed');
    host.mainWindow = undefined;
    void host.quit();
  });
  await loadMainPage(host);
  if (buildFlags.development && !options.moduleAccess && !options.headless) await mainWindow.toggleDeveloperTools();
}

let quitting: Promise<void> | undefined;

/** Whatever asks to quit, the pages first write what is pending. */
function quit({ desktop }: Host): Promise<void> {
  quitting ??= desktop
    .quit()
    .catch((error: unknown) => logError('did not quit in order', error))
    .then(() => process.exit(0));
  return quitting;
}

start().catch((error: unknown) => {
  logError('could not start', error);
  process.exit(1);
});
