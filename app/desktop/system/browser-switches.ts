import { bySystem } from './by-system';

/** What the browsers of one system need to be told, whenever one is started. */
export function systemSwitches(appId: string): readonly string[] {
  const asRoot = process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : [];
  return bySystem({
    // Each of them else starts itself once more, and the second one has no pipes.
    windows: ['--do-not-de-elevate', '--edge-skip-compat-layer-relaunch'],
    mac: ['--use-mock-keychain', ...asRoot],
    // The class names the windows to the task bar.
    linux: ['--password-store=basic', `--class=${appId}`, ...asRoot],
  });
}

/**
 * What ends a whole terminal must reach the browser by way of the host, which first closes the pages. On Windows it does
 * not reach programs with windows.
 */
export const hasOwnGroup = bySystem({ windows: false, mac: true, linux: true });
