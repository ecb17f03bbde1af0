import { describeAccelerator, matchesAccelerator } from '../accelerator';
import type { DrawnItem, DrawnMenu } from '../menu';
import type { Channel } from './channel';
import look from './menu-bar.css';

const barHeight = 28;

/** Room for the bar. What a page pins to the top of the window itself, it pins at `--window-menu-height`. */
const room = `
  :root { --window-menu-height: ${barHeight}px; padding-top: ${barHeight}px; scroll-padding-top: ${barHeight}px }
  @media print { :root { --window-menu-height: 0px; padding-top: 0 } }
`;

/** The menus of a window, drawn at the top of its page; pages cannot see inside. */
export class MenuBar {
  private readonly host = document.createElement('desktop-menu');
  private readonly root = this.host.attachShadow({ mode: 'closed' });
  private menus: DrawnMenu[] = [];
  private open?: number;
  private focusBefore?: HTMLElement;

  constructor(
    private readonly channel: Channel,
    private readonly mac: boolean,
  ) {
    const style = new CSSStyleSheet();
    style.replaceSync(look);
    this.root.adoptedStyleSheets = [style];
    const roomForBar = new CSSStyleSheet();
    roomForBar.replaceSync(room);
    document.adoptedStyleSheets = [...document.adoptedStyleSheets, roomForBar];
    this.root.addEventListener('keydown', (event) => this.steer(event as KeyboardEvent));
    this.root.addEventListener('focusout', (event) => {
      if (!(event as FocusEvent).relatedTarget) this.show(undefined);
    });
    addEventListener('keydown', (event) => this.hear(event));
    document.documentElement.append(this.host);
  }

  draw(menus: DrawnMenu[]): void {
    this.menus = menus;
    const bar = make('div', { className: 'bar', role: 'menubar' });
    bar.append(...menus.map((menu, place) => this.makeMenu(menu, place)));
    this.root.replaceChildren(bar);
    this.open = undefined;
  }

  private makeMenu(menu: DrawnMenu, place: number): HTMLElement {
    const title = make('button', { className: 'title', role: 'menuitem', textContent: menu.label, tabIndex: -1 });
    title.ariaHasPopup = 'menu';
    title.ariaExpanded = 'false';
    title.addEventListener('mousedown', (event) => {
      event.preventDefault();
      if (this.open === place) this.leave();
      else this.show(place);
    });
    title.addEventListener('mouseenter', () => this.open !== undefined && this.open !== place && this.show(place));
    const list = make('div', { className: 'list', role: 'menu', hidden: true });
    list.ariaLabel = menu.label;
    list.append(...menu.entries.map((entry, index) => this.makeEntry(entry, place, index)));
    const holder = make('div', { className: 'menu' });
    holder.append(title, list);
    return holder;
  }

  private makeEntry(entry: DrawnItem | null, menu: number, index: number): HTMLElement {
    if (!entry) return make('hr', {});
    const item = make('button', { className: 'item', tabIndex: -1, disabled: !entry.enabled });
    item.role = entry.checked === undefined ? 'menuitem' : 'menuitemcheckbox';
    if (entry.checked !== undefined) item.ariaChecked = String(entry.checked);
    item.append(make('span', { textContent: entry.label }));
    if (entry.accelerator) {
      const keys = make('kbd', { textContent: describeAccelerator(entry.accelerator, this.mac) });
      keys.ariaHidden = 'true';
      item.append(keys);
    }
    item.addEventListener('mousedown', (event) => event.preventDefault());
    item.addEventListener('mouseenter', () => item.focus());
    item.addEventListener('click', () => this.choose(menu, index));
    return item;
  }

  private choose(menu: number, entry: number): void {
    this.leave();
    void this.channel.tell('desktop:menu', { menu, entry });
  }

  private get titles(): HTMLElement[] {
    return [...this.root.querySelectorAll<HTMLElement>('.title')];
  }

  private show(place: number | undefined): void {
    if (place !== undefined) this.rememberFocus();
    this.open = place;
    this.titles.forEach((title, index) => {
      title.ariaExpanded = String(index === place);
      (title.nextElementSibling as HTMLElement).hidden = index !== place;
      if (index === place) title.focus();
    });
  }

  private rememberFocus(): void {
    if (document.activeElement !== this.host) this.focusBefore = document.activeElement as HTMLElement;
  }

  private leave(): void {
    this.show(undefined);
    (this.root.activeElement as HTMLElement | null)?.blur();
    this.focusBefore?.focus({ preventScroll: true });
  }

  private steer(event: KeyboardEvent): void {
    const titles = this.titles;
    const at = this.open ?? titles.indexOf(this.root.activeElement as HTMLElement);
    const items = [...(titles[at]?.nextElementSibling?.querySelectorAll<HTMLElement>('.item:enabled') ?? [])];
    const item = items.indexOf(this.root.activeElement as HTMLElement);
    const turn = (step: number) => {
      const next = (at + step + titles.length) % titles.length;
      if (this.open === undefined) titles[next]?.focus();
      else this.show(next);
    };
    const moves: Record<string, () => void> = {
      ArrowRight: () => turn(1),
      ArrowLeft: () => turn(-1),
      ArrowDown: () => {
        if (this.open === undefined) this.show(at);
        items[(item + 1) % items.length]?.focus();
      },
      ArrowUp: () => items[(item <= 0 ? items.length : item) - 1]?.focus(),
      Home: () => items[0]?.focus(),
      End: () => items.at(-1)?.focus(),
      Escape: () => this.leave(),
      Tab: () => this.leave(),
      F10: () => this.leave(),
    };
    const move = moves[event.key];
    event.stopPropagation();
    if (!move) return;
    event.preventDefault();
    move();
  }

  /** Keys that reach the window: F10 for the bar, and the items' own. */
  private hear(event: KeyboardEvent): void {
    if (event.defaultPrevented) return;
    if (event.key === 'F10' && !event.shiftKey) {
      event.preventDefault();
      this.rememberFocus();
      this.titles[0]?.focus();
      return;
    }
    this.menus.forEach((menu, place) =>
      menu.entries.forEach((entry, index) => {
        if (!entry?.accelerator || entry.role || !entry.enabled) return;
        if (!matchesAccelerator(event, entry.accelerator, this.mac)) return;
        if (event.key.startsWith('Arrow') && isText(event.composedPath()[0])) return;
        event.preventDefault();
        void this.channel.tell('desktop:menu', { menu: place, entry: index });
      }),
    );
  }
}

function make<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, values: Partial<HTMLElementTagNameMap[Tag]>) {
  return Object.assign(document.createElement(tag), values);
}

/** In a text field, arrow keys belong to the text. */
function isText(target: EventTarget | undefined): boolean {
  const fields = 'input:not([type="radio"], [type="checkbox"]), textarea, select';
  return target instanceof HTMLElement && (target.isContentEditable || target.matches(fields));
}
