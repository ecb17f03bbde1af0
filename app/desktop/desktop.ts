import { EventEmitter } from 'node:events';
import { setTimeout } from 'node:timers/promises';
import { Browser, type BrowserOptions } from './browser';
import type { BrowserPage } from './browser-page';
import { Dialogs } from './dialogs';
import { PageRequests } from './page-requests';
import { type FileScheme, Schemes } from './scheme';
import { openInOwnWindows } from './system/open-external';
import { DesktopWindow, type WindowOptions } from './window';

const closingPatience = 20_000;

/** The rules of an employer or a school can forbid what the application needs of the browser. */
export class DeafBrowserError extends Error {}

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

  private openPage(width: number, height: number): Promise<BrowserPage> {
    return this.browser ? this.browser.openPage(width, height) : this.startBrowser(width, height);
  }

  /**
   * A browser that has just been updated ends before its first page and starts itself anew, where nobody hears it. So it
   * is started once more after each of the pauses.
   */
  private async startBrowser(width: number, height: number, pauses = [1000, 3000]): Promise<BrowserPage> {
    const browser = new Browser(this.options, width, height);
    this.browser = browser;
    browser.on('stray', (address) => {
      if (!this.schemes.serving(address)) openInOwnWindows(this.options.program, address);
    });
    new PageRequests(browser.session, this.schemes, this.redirects, this.windows).start();
    const ended = browser.ended.then((lastWords): never => {
      throw new Error(`${this.options.program} has ended. ${lastWords}`);
    });
    const deaf = browser.deaf.then((): never => {
      throw new DeafBrowserError(`${this.options.program} may not be steered by another program`);
    });
    try {
      return await Promise.race([browser.firstPage, ended, deaf]);
    } catch (error) {
      const [pause, ...others] = pauses;
      if (error instanceof DeafBrowserError) browser.kill();
      else if (pause !== undefined && !this.quitting) {
        await setTimeout(pause);
        return this.startBrowser(width, height, others);
      }
      throw error;
    }
  }
}
