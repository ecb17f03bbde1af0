import type { WindowOptions } from '../desktop/window';
import type { Host } from './host';
import { log } from './log';
import { buildFlags } from './settings';

export function allowsDeveloperTools({ options }: Pick<Host, 'options'>): boolean {
  return buildFlags.development || options.developerTools;
}

export function developerHotkeys(host: Host): WindowOptions['hotkeys'] {
  if (!allowsDeveloperTools(host)) return {};
  return {
    'CommandOrControl+7': (window) => {
      log('Super Secret DevTools Engaged!');
      return window.toggleDeveloperTools();
    },
  };
}
