import type { Menu } from '../../desktop/menu';
import { openExternal } from '../../desktop/system/open-external';
import { settings } from '../settings';

export function helpMenu(): Menu {
  return {
    label: 'Help',
    entries: [{ label: 'Learn More', click: () => settings.homePage && openExternal(settings.homePage) }],
  };
}
