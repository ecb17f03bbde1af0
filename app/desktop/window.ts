import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import type { CDPSession, Page } from 'playwright-core';
import { drawMenus, type EditRole, type Menu } from './menu';
import type { WindowFacts } from './page/start';
import { originOf, type Schemes } from './scheme';

export type MessageHandler = (payload: never) => unknown;

export interface WindowOptions {
  readonly width: number;
  readonly height: number;
  /** Stands for the page's own title. */
  readonly title?: string;
  /** A script (imported with "?script") that runs before the page's own; its `start` gets the facts of the window. */
  readonly bridgeScript: string;
  readonly developerTools: boolean;
  /** What this window's page may send, by type. Anything else is ignored. */
  readonly messages: Record<string, MessageHandler>;
  readonly hotkeys?: Record<string, (window: DesktopWindow) => unknown>;
  readonly menus?: readonly Menu[];
  /** Asked before the page goes anywhere or opens another window. */
  readonly mayFollow: (target: string, current: string) => boolean;
  /** Where the window's own page comes from, such as "pwk://PetitionWorks"; pages from elsewhere reach nothing. */
  readonly pageBase: string;
}

/** Opens developer tools for a page of the browser, where it can. */
export type OpenDeveloperTools = (targetId: string) => Promise<Page | undefined>;

const editCommands: Record<EditRole, string> = { cut: 'Cut', copy: 'Copy', paste: 'Paste' };
const closingPatience = 15_000;

export class DesktopWindow extends EventEmitter<{ closed: [] }> {
  /** Known to the window's own page only: it proves who sends a message. */
  readonly key = randomUUID();
  readonly messages: ReadonlyMap<string, MessageHandler>;
  private developerToolsPage?: Page;

  private constructor(
    readonly page: Page,
    private readonly session: CDPSession,
    private readonly schemes: Schemes,
    private readonly openDeveloperTools: OpenDeveloperTools,
    readonly options: WindowOptions,
  ) {
    super();
    this.messages = new Map<string, MessageHandler>([
      ...Object.entries(options.messages),
      ['desktop:menus', () => drawMenus(options.menus ?? [])],
      ['desktop:menu', ({ menu, entry }: { menu: number; entry: number }) => this.chooseMenuItem(menu, entry)],
      ['desktop:hotkey', (hotkey: string) => options.hotkeys?.[hotkey]?.(this)],
      ['desktop:follow', (address: string) => this.follow(address)],
    ]);
    page.on('close', () => this.emit('closed'));
    page.on('dialog', (dialog) => {
      if (dialog.type() === 'beforeunload') void dialog.accept();
    });
  }

  static async open(
    page: Page,
    schemes: Schemes,
    openDeveloperTools: OpenDeveloperTools,
    options: WindowOptions,
  ): Promise<DesktopWindow> {
    const session = await page.context().newCDPSession(page);
    const window = new DesktopWindow(page, session, schemes, openDeveloperTools, options);
    const facts: WindowFacts = {
      origin: originOf(options.pageBase),
      key: window.key,
      mac: process.platform === 'darwin',
      title: options.title,
      hasMenu: (options.menus?.length ?? 0) > 0,
      hotkeys: Object.keys(options.hotkeys ?? {}),
      developerTools: options.developerTools,
    };
    await page.addInitScript(`(() => { ${options.bridgeScript}\nscript.start(${JSON.stringify(facts)}); })()`);
    return window;
  }

  /** The window's address, in the application's own schemes. */
  get address(): string {
    return this.schemes.fromOrigin(this.page.url());
  }

  /** Loads a page afresh; there is no way back from it to earlier ones. */
  async load(address: string): Promise<void> {
    await this.page.goto(this.schemes.toOrigin(address), { waitUntil: 'domcontentloaded' });
    await this.session.send('Page.resetNavigationHistory');
  }

  /** Ends the page, after its `beforeunload` handlers, and leaves the window empty. */
  async leavePage(): Promise<void> {
    await this.page.goto('about:blank');
  }

  /** Removes the first cookie whose name begins so from those of an address. */
  async clearCookie(beginning: string, address: string): Promise<void> {
    const context = this.page.context();
    const cookie = (await context.cookies()).find(({ name }) => name.startsWith(beginning));
    if (cookie) await context.clearCookies({ name: cookie.name, domain: new URL(address).hostname });
  }

  async removeFromStorage(key: string): Promise<void> {
    await this.page.evaluate((name) => localStorage.removeItem(name), key);
  }

  send(type: string, payload: unknown): Promise<void> {
    return this.page.evaluate(([name, detail]) => void dispatchEvent(new CustomEvent(name, { detail })), [
      `desktop:${type}`,
      payload,
    ] as const);
  }

  /** Draws the menus again after a change of their items. */
  async refreshMenus(): Promise<void> {
    await this.send('menus', drawMenus(this.options.menus ?? []));
  }

  async reload(): Promise<void> {
    await this.page.reload({ waitUntil: 'commit' });
  }

  async goBack(): Promise<void> {
    await this.page.evaluate(() => history.back());
  }

  /** Brings the window forward, from the task bar too. */
  async focus(): Promise<void> {
    const { windowId, bounds } = await this.session.send('Browser.getWindowForTarget');
    if (bounds.windowState === 'minimized') {
      await this.session.send('Browser.setWindowBounds', { windowId, bounds: { windowState: 'normal' } });
    }
    await this.page.bringToFront();
  }

  /** Letter pages with backgrounds and without margins. */
  async printToPDF(): Promise<Buffer> {
    const margins = { marginTop: 0, marginBottom: 0, marginLeft: 0, marginRight: 0 };
    const paper = { paperWidth: 8.5, paperHeight: 11 };
    const { data } = await this.session.send('Page.printToPDF', { ...paper, ...margins, printBackground: true });
    return Buffer.from(data, 'base64');
  }

  async toggleDeveloperTools(): Promise<void> {
    if (!this.options.developerTools) return;
    if (this.developerToolsPage && !this.developerToolsPage.isClosed()) return this.developerToolsPage.close();
    const { targetInfo } = await this.session.send('Target.getTargetInfo');
    this.developerToolsPage = await this.openDeveloperTools(targetInfo.targetId);
  }

  /** Closes as the user would: the page's `beforeunload` handlers run to their end. */
  async close(): Promise<void> {
    if (this.page.isClosed()) return;
    const closed = this.page.waitForEvent('close', { timeout: closingPatience });
    await this.page.close({ runBeforeUnload: true });
    await closed.catch(() => this.page.close());
  }

  mayGo(address: string): boolean {
    return this.options.mayFollow(this.schemes.fromOrigin(address), this.address);
  }

  /** A link that would leave the page or open another window goes, if anywhere, to this one. */
  private async follow(address: string): Promise<void> {
    if (this.mayGo(address)) await this.page.goto(address, { waitUntil: 'commit' });
  }

  private async chooseMenuItem(menu: number, entry: number): Promise<void> {
    const item = this.options.menus?.[menu]?.entries[entry];
    if (!item || item === 'separator' || item.enabled === false) return;
    if (item.role) {
      const key = { type: 'rawKeyDown' as const, commands: [editCommands[item.role]] };
      await this.session.send('Input.dispatchKeyEvent', key);
    }
    if (item.checked !== undefined) {
      item.checked = !item.checked;
      await this.refreshMenus();
    }
    await item.click?.();
  }
}
