import type { Menu, MenuItem } from '../../desktop/menu';
import { thisSystem } from '../../desktop/system/by-system';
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

export function buildAppMenu(host: Host, { production, development } = buildFlags, system = thisSystem()): AppMenu {
  const updateMenuItem = production
    ? { label: 'Update PetitionWorks', enabled: false, click: () => host.updates?.askToUpdate() }
    : undefined;
  const menus = [fileMenu(host, updateMenuItem, system), editMenu(host), helpMenu(host)];
  return { menus: development ? [...menus, debugMenu(host, system)] : menus, updateMenuItem };
}
