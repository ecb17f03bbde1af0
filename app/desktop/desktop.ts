import { EventEmitter } from 'node:events';
import { setTimeout } from 'node:timers/promises';
import { Browser, type BrowserOptions } from './browser';
import type { BrowserPage } from './browser-page';
import { Dialogs } from './dialogs';
import { PageRequests } from './page-requests';
import { type FileScheme, Schemes } from './scheme';
import { DesktopWindow, type WindowOptions } from './window';

const closingPatience = 20_000;

/** The application's windows, shown by an installed browser that starts with the first of them. */
export class Desktop extends EventEmitter<{ 'all-windows-closed': [] }> {
  readonly dialogs: Dialogs;
  private browser?: Browser;
  private readonly schemes = new Schemes();
  private readonly redirects = new Map<string, string>();
  private readonly windows = new Map<string, DesktopWindow>();
  private quitting = false;

  constructor(private readonly options: BrowserOptions) {
    super();
    this.dialogs = new Dialogs(options.headless, (width, height) => this.openPage(width, height));
  }

  registerScheme(scheme: FileScheme): void {
    this.schemes.register(scheme);
  }

  /** Answers every request of a page for one address with a redirect to another. To be said before the first window. */
  redirect(from: string, to: string): void {
    this.redirects.set(from, to);
  }

  async openWindow(options: WindowOptions): Promise<DesktopWindow> {
    const page = await this.openPage(options.width, options.height);
    const window = new DesktopWindow(page, this.schemes, options, async () => this.browser?.openDeveloperTools(page));
    this.windows.set(page.id, window);
    window.on('closed', () => {
      this.windows.delete(page.id);
      if (this.windows.size === 0 && !this.quitting) this.emit('all-windows-closed');
    });
    return window;
  }

  /** Closes every window as the user would, then the browser. */
  async quit(): Promise<void> {
    this.quitting = true;
    const closed = Promise.all([...this.windows.values()].map((window) => window.close()));
    // A browser that hangs closes nothing.
    await Promise.race([closed, this.browser?.ended, setTimeout(closingPatience)]);
    await this.browser?.close();
  }

  private async openPage(width: number, height: number): Promise<BrowserPage> {
    if (this.browser) return this.browser.openPage(width, height);
    const browser = new Browser(this.options, width, height);
    this.browser = browser;
    new PageRequests(browser.session, this.schemes, this.redirects, this.windows).start();
    const ended = browser.ended.then((lastWords): never => {
      throw new Error(`${this.options.program} has ended. ${lastWords}`);
    });
    return Promise.race([browser.firstPage, ended]);
  }
}
