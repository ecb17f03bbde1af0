import { randomUUID } from 'node:crypto';
import { EventEmitter, once } from 'node:events';
import type { BrowserPage } from './browser-page';
import { drawMenus, type EditRole, type Menu } from './menu';
import type { WindowFacts } from './page/start';
import type { Handlers, WindowRequests } from './requests';
import { originOf, type Schemes } from './scheme';
import { thisSystem } from './system/by-system';

export type MessageHandler = (payload: never) => unknown;

export interface WindowOptions {
  readonly width: number;
  readonly height: number;
  /** Stands for the page's own title. */
  readonly title?: string;
  /** A script (imported with "?script") that runs before the page's own; its `start` gets the facts of the window. */
  readonly bridgeScript: string;
  /** Plain data for the bridge script, made anew for each load of the page. */
  readonly bridgeFacts?: () => unknown;
  readonly developerTools: boolean;
  /** What this window's page may send, by type. Anything else is ignored. */
  readonly messages: Record<string, MessageHandler>;
  readonly hotkeys?: Record<string, (window: DesktopWindow) => unknown>;
  readonly menus?: readonly Menu[];
  /** Asked before the page goes anywhere or opens another window. */
  readonly mayFollow: (target: string, current: string) => boolean;
  /** Where the window's own page comes from, such as "app://main"; pages from elsewhere reach nothing. */
  readonly pageBase: string;
}

const shortLife = 10_000;
const editCommands: Record<EditRole, string> = { cut: 'Cut', copy: 'Copy', paste: 'Paste' };

export class DesktopWindow extends EventEmitter<{ closed: []; stays: []; died: [] }> {
  /** Known to the window's own page only: it proves who sends a message. */
  readonly key = randomUUID();
  readonly messages: ReadonlyMap<string, MessageHandler>;
  private bridge?: string;
  private developerToolsPage?: BrowserPage;
  private lastDeath = -Infinity;

  constructor(
    readonly page: BrowserPage,
    private readonly schemes: Schemes,
    private readonly options: WindowOptions,
    private readonly openDeveloperTools: () => Promise<BrowserPage | undefined>,
  ) {
    super();
    this.messages = new Map<string, MessageHandler>([
      ...Object.entries(options.messages),
      ...Object.entries(this.ownMessages()),
    ]);
    page.on('closed', () => this.emit('closed'));
    page.on('stays', () => this.emit('stays'));
    page.on('died', () => this.revive());
  }

  private ownMessages(): Handlers<WindowRequests> {
    return {
      'desktop:menu': ({ menu, entry }) => void this.chooseMenuItem(menu, entry),
      'desktop:hotkey': (hotkey) => void this.options.hotkeys?.[hotkey]?.(this),
      'desktop:follow': (address) => this.follow(address),
    };
  }

  /** Loads the page again after a crash. One that dies at once again is left to the browser, which says so. */
  private revive(): void {
    this.emit('died');
    const now = performance.now();
    if (now - this.lastDeath > shortLife) this.page.session.send('Page.reload').catch(() => undefined);
    this.lastDeath = now;
  }

  /** Puts the bridge script before the scripts of the next page. */
  private async prepareBridge(): Promise<void> {
    const { options, bridge } = this;
    const { session } = this.page;
    if (bridge) void session.send('Page.removeScriptToEvaluateOnNewDocument', { identifier: bridge });
    const facts: WindowFacts = {
      origin: originOf(options.pageBase),
      key: this.key,
      mac: thisSystem() === 'mac',
      title: options.title,
      menus: drawMenus(options.menus ?? []),
      hotkeys: Object.keys(options.hotkeys ?? {}),
      developerTools: options.developerTools,
      forBridge: options.bridgeFacts?.(),
    };
    const source = `(() => { ${options.bridgeScript}\nscript.start(${JSON.stringify(facts)}); })()`;
    this.bridge = (await session.send('Page.addScriptToEvaluateOnNewDocument', { source })).identifier;
  }

  /** The window's address, in the application's own schemes. */
  get address(): string {
    return this.schemes.fromOrigin(this.page.url);
  }

  /** Loads a page afresh; there is no way back from it to earlier ones. */
  async load(address: string): Promise<void> {
    await this.prepareBridge();
    await this.page.navigate(this.schemes.toOrigin(address));
    await this.forgetEarlierPages();
  }

  /** The browser refuses while the page is being loaded again. */
  private async forgetEarlierPages(): Promise<void> {
    const { session } = this.page;
    await session.send('Page.resetNavigationHistory').catch(async () => {
      await once(session, 'Page.lifecycleEvent');
      await this.forgetEarlierPages();
    });
  }

  /** Ends the page, after its `beforeunload` handlers, and leaves the window empty. False when the page stays. */
  leavePage(): Promise<boolean> {
    return this.page.navigate('about:blank').then(
      () => true,
      () => false,
    );
  }

  /** Lets the page write what is pending, as before it goes. False when it can't. */
  async savePage(): Promise<boolean> {
    return (await this.page.evaluate(`dispatchEvent(new Event('beforeunload', { cancelable: true }))`)) === true;
  }

  async reload(): Promise<void> {
    await this.prepareBridge();
    await this.page.session.send('Page.reload');
  }

  async goBack(): Promise<void> {
    await this.page.evaluate('history.back()');
  }

  async send(type: string, payload: unknown): Promise<void> {
    const event = `new CustomEvent('desktop:${type}', { detail: ${JSON.stringify(payload)} })`;
    await this.page.evaluate(`void dispatchEvent(${event})`);
  }

  /** Draws the menus again after a change of their items. */
  async refreshMenus(): Promise<void> {
    await this.prepareBridge();
    await this.send('menus', drawMenus(this.options.menus ?? []));
  }

  /** Removes the first cookie whose name begins so from those of an address. */
  async clearCookie(beginning: string, url: string): Promise<void> {
    const { cookies } = await this.page.session.send('Storage.getCookies');
    const name = cookies.find((cookie) => cookie.name.startsWith(beginning))?.name;
    if (name) await this.page.session.send('Network.deleteCookies', { name, url });
  }

  async removeFromStorage(key: string): Promise<void> {
    await this.page.evaluate(`localStorage.removeItem(${JSON.stringify(key)})`);
  }

  /** Brings the window forward, from the task bar too. */
  async focus(): Promise<void> {
    const { session } = this.page;
    const { windowId, bounds } = await session.send('Browser.getWindowForTarget');
    if (bounds.windowState === 'minimized') {
      await session.send('Browser.setWindowBounds', { windowId, bounds: { windowState: 'normal' } });
    }
    await session.send('Page.bringToFront');
  }

  /** Letter pages with backgrounds and without margins. */
  async printToPDF(): Promise<Buffer> {
    const margins = { marginTop: 0, marginBottom: 0, marginLeft: 0, marginRight: 0 };
    const paper = { paperWidth: 8.5, paperHeight: 11, printBackground: true };
    const { data } = await this.page.session.send('Page.printToPDF', { ...paper, ...margins });
    return Buffer.from(data, 'base64');
  }

  async toggleDeveloperTools(): Promise<void> {
    if (!this.options.developerTools) return;
    if (this.developerToolsPage?.closed === false) return this.developerToolsPage.close();
    this.developerToolsPage = await this.openDeveloperTools();
  }

  /** True when it has closed: with `mayStay`, a page that holds what it could not save stays. */
  async close(mayStay = false): Promise<boolean> {
    await this.page.close(mayStay);
    return this.page.closed;
  }

  mayGo(address: string): boolean {
    return this.options.mayFollow(this.schemes.fromOrigin(address), this.address);
  }

  /** A link that would leave the page or open another window goes, if anywhere, to this one. */
  private async follow(address: string): Promise<void> {
    if (this.mayGo(address)) await this.page.session.send('Page.navigate', { url: address });
  }

  private async chooseMenuItem(menu: number, entry: number): Promise<void> {
    const item = this.options.menus?.[menu]?.entries[entry];
    if (!item || item === 'separator' || item.enabled === false) return;
    if (item.role) {
      const key = { type: 'rawKeyDown' as const, commands: [editCommands[item.role]] };
      await this.page.session.send('Input.dispatchKeyEvent', key);
    }
    if (item.checked !== undefined) {
      item.checked = !item.checked;
      await this.refreshMenus();
    }
    await item.click?.();
  }
}
