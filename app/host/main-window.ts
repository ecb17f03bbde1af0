import mainWindowScript from '../bridge/main-window-script?script';
import type { Menu } from '../desktop/menu';
import { openExternal } from '../desktop/system/open-external';
import type { DesktopWindow } from '../desktop/window';
import { allowsDeveloperTools, developerHotkeys } from './developer-tools';
import type { Host } from './host';
import { developmentMark } from './identity';
import { log } from './log';
import { machineFacts, mainWindowMessages } from './messages';
import { staysInside } from './navigation-guard';
import { registerPageScheme } from './page-files';
import { buildFlags, settings } from './settings';

const pageBase = 'pwk://PetitionWorks';

export async function openMainWindow(host: Host, menus: readonly Menu[]): Promise<DesktopWindow> {
  const { desktop, options } = host;
  redirectLoader(host);
  const window = await desktop.openWindow({
    title: `PetitionWorks: Marriage Edition${buildFlags.development ? developmentMark : ''}`,
    width: 1500,
    height: 1000,
    developerTools: allowsDeveloperTools(options),
    bridgeScript: mainWindowScript,
    bridgeFacts: () => machineFacts(host),
    messages: mainWindowMessages(host),
    hotkeys: developerHotkeys(options),
    menus,
    mayFollow: (target, current) => handleRedirect(host, target, current),
    pageBase: options.serve ? settings.developmentServer : pageBase,
  });
  host.mainWindow = window;
  if (!options.serve) {
    registerPageScheme(host, pageBase, options.staticDev ? 'dist-dev/pwk' : 'pwk', 'Failed to register protocol');
  }
  return window;
}

export async function loadMainPage({ mainWindow, options }: Host): Promise<void> {
  await mainWindow?.load(options.serve ? settings.developmentServer : `${pageBase}/index.html`);
}

function handleRedirect(host: Host, target: string, current: string): boolean {
  if (!host.navigationGuardEnabled) return true;
  log('handleRedirect', target, current);
  const ownOrigins = host.options.serve ? [pageBase, settings.developmentServer] : [pageBase];
  if (staysInside(target, current, ownOrigins)) return true;
  openExternal(target);
  return false;
}

/** The chat/help loader comes from the maker's static-file server, or from a development copy. */
function redirectLoader({ desktop, options }: Host): void {
  const { cdn, staticServer, developmentServer } = settings;
  if (!cdn) return;
  if (!options.developmentHelmet && buildFlags.development) {
    desktop.redirect(`${cdn}/assets/helmet`, new URL('assets/helmet', developmentServer).href);
  } else if (staticServer) {
    desktop.redirect(`${cdn}/assets/helmet`, `${staticServer}/${options.developmentHelmet ? 'helmet-dev' : 'helmet'}`);
  }
}
