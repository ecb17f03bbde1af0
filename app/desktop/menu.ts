/** What the system does itself in the page that has the focus. */
export type EditRole = 'cut' | 'copy' | 'paste';

export interface MenuItem {
  readonly label: string;
  readonly accelerator?: string;
  readonly role?: EditRole;
  /** Check boxes have one; it is switched before `click` is called. */
  checked?: boolean;
  enabled?: boolean;
  readonly click?: () => unknown;
}

export type MenuEntry = MenuItem | 'separator';

export interface Menu {
  readonly label: string;
  readonly entries: MenuEntry[];
}

/** A menu as its window draws it; an item is named by its place. */
export type DrawnMenu = { label: string; entries: (DrawnItem | null)[] };
export type DrawnItem = Pick<MenuItem, 'label' | 'accelerator' | 'role' | 'checked' | 'enabled'>;

export function drawMenus(menus: readonly Menu[]): DrawnMenu[] {
  return menus.map(({ label, entries }) => ({
    label,
    entries: entries.map((entry) =>
      entry === 'separator'
        ? null
        : {
            label: entry.label,
            accelerator: entry.accelerator,
            role: entry.role,
            checked: entry.checked,
            enabled: entry.enabled ?? true,
          },
    ),
  }));
}
