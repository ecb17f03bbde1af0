import { existsSync } from 'node:fs';
import { findBrowser } from './desktop/find-browser';
import { takeSingleInstanceLock } from './desktop/single-instance';
import { Host } from './host/host';
import { version } from './host/identity';
import { log, logError } from './host/log';
import { loadMainPage, openMainWindow } from './host/main-window';
import { buildAppMenu } from './host/menu/app-menu';
import { buildFlags } from './host/settings';
import { readStartOptions } from './host/start-options';
import { prepareUpdates } from './host/prepare-updates';

async function start(): Promise<void> {
  const options = readStartOptions(process.argv.slice(2), process.env);
  const browser = findBrowser(options.browser);
  if (!browser) {
    logError('PetitionWorks needs Chromium, Google Chrome or Microsoft Edge. Please install one of them.');
    process.exit(1);
  }
  const host = new Host(options, browser);
  const { menus, updateMenuItem } = buildAppMenu(host);
  host.updates = updateMenuItem && prepareUpdates(host, updateMenuItem);
  host.updates?.start();
  log('Starting version', version);

  host.instanceLock = await takeSingleInstanceLock(host.userData.userDataDir, () => void host.mainWindow?.focus());
  if (!host.instanceLock) {
    log("couldn't get lock, this may be second instance, quitting");
    process.exit(0);
  }
  log('first instance. preventing second instance.');
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => void host.quit());
  host.desktop.on('all-windows-closed', () => {
    log('all windows closed');
    void host.quit();
  });

  // The browser takes longest to start, so it begins before the rest.
  const opening = openMainWindow(host, menus);
  const { userData } = host;
  userData.initializeUserDataDir();
  if (!existsSync(userData.dataStorageFile)) {
    log('initializing data storage b/c this is a new run');
    userData.initializeDataStorageFile();
  }
  if (options.developerTools) log('devtools allowed');
  if (options.moduleAccess) log('nodeint allowed');
  const mainWindow = await opening;
  mainWindow.on('closed', () => {
    log('main window closed');
    host.mainWindow = undefined;
    void host.quit();
  });
  await loadMainPage(host);
  // From here on, an error in one concern does not end the others.
  process.on('uncaughtException', (error) => logError(error));
  host.updates?.firstCheck();
  if (buildFlags.development && !options.moduleAccess && !options.headless) await mainWindow.toggleDeveloperTools();
}

start().catch((error: unknown) => {
  logError('could not start:', error);
  process.exit(1);
});
