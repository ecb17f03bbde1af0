import type { Menu, MenuItem } from '../../desktop/menu';
import type { Host } from '../host';
import { buildFlags } from '../settings';
import { debugMenu } from './debug-menu';
import { editMenu } from './edit-menu';
import { fileMenu } from './file-menu';
import { helpMenu } from './help-menu';

export interface AppMenu {
  readonly menus: Menu[];
  /** Production builds only. */
  readonly updateMenuItem?: MenuItem;
}

export function buildAppMenu(
  host: Host,
  { production, development } = buildFlags,
  platform: NodeJS.Platform = process.platform,
): AppMenu {
  const updateMenuItem = production
    ? { label: 'Update PetitionWorks', enabled: false, click: () => host.updates?.askToUpdate() }
    : undefined;
  const menus = [fileMenu(host, updateMenuItem, platform), editMenu(host), helpMenu()];
  return { menus: development ? [...menus, debugMenu(host, platform)] : menus, updateMenuItem };
}
