import type { WindowOptions } from '../desktop/window';
import { log } from './log';
import { buildFlags } from './settings';
import type { StartOptions } from './start-options';

export function allowsDeveloperTools(options: StartOptions): boolean {
  return buildFlags.development || options.developerTools;
}

export function developerHotkeys(options: StartOptions): WindowOptions['hotkeys'] {
  if (!allowsDeveloperTools(options)) return {};
  return {
    'CommandOrControl+7': (window) => {
      log('Super Secret DevTools Engaged!');
      return window.toggleDeveloperTools();
    },
  };
}
