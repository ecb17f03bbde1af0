import { spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium, type BrowserContext, type CDPSession, type Page, type Request, type Route } from 'playwright-core';
import { Dialogs } from './dialogs';
import { keyHeader, messagePath } from './page/channel';
import { prepareProfile } from './profile';
import { type FileScheme, Schemes } from './scheme';
import { DesktopWindow, type WindowOptions } from './window';

export interface DesktopOptions {
  /** Program of the browser that shows the windows. */
  readonly browser: string;
  /** Its folder for this application. */
  readonly profile: string;
  /** Names the windows to the system's task bar. */
  readonly appId: string;
  readonly headless: boolean;
  /** Opens the browser's debugging port on this machine's loopback address; 0 lets it choose one. */
  readonly debugPort?: number;
}

/** Height of the browser's own bar, which the invisible windows have and nobody sees. */
const invisibleBar = 87;

/** Shows the application's windows in an installed browser, and answers their pages. */
export class Desktop extends EventEmitter<{ 'all-windows-closed': [] }> {
  private context?: BrowserContext;
  private session?: CDPSession;
  private readonly schemes = new Schemes();
  private readonly windows = new Map<Page, DesktopWindow>();
  private readonly redirects = new Map<string, string>();
  private quitting = false;
  readonly dialogs = new Dialogs(this.options.headless, (width, height) => this.newPage(width, height));

  constructor(private readonly options: DesktopOptions) {
    super();
  }

  registerScheme(scheme: FileScheme): void {
    this.schemes.register(scheme);
  }

  /** Answers every request of a page for one address with a redirect to another. */
  redirect(from: string, to: string): void {
    this.redirects.set(from, to);
  }

  async openWindow(options: WindowOptions): Promise<DesktopWindow> {
    const page = await this.newPage(options.width, options.height);
    const openDeveloperTools = (targetId: string) => this.openDeveloperTools(targetId);
    const window = await DesktopWindow.open(page, this.schemes, openDeveloperTools, options);
    this.windows.set(page, window);
    window.on('closed', () => {
      this.windows.delete(page);
      if (this.windows.size === 0 && !this.quitting) this.emit('all-windows-closed');
    });
    return window;
  }

  /** Closes every window as the user would, then the browser. */
  async quit(): Promise<void> {
    this.quitting = true;
    await Promise.all([...this.windows.values()].map((window) => window.close()));
    await this.context?.close();
  }

  private async newPage(width: number, height: number): Promise<Page> {
    if (!this.context) {
      this.context = await this.launch(width, height);
      const first = this.context.pages()[0] ?? (await this.context.newPage());
      this.session = await this.context.newCDPSession(first);
      return first;
    }
    const address = `data:text/html,#${randomUUID()}`;
    const opened = this.context.waitForEvent('page', (page) => page.url() === address);
    if (this.options.headless) {
      const size = { width, height: height + invisibleBar };
      await this.session?.send('Target.createTarget', { url: address, newWindow: true, ...size });
      return opened;
    }
    this.openAppWindow(address);
    const page = await opened;
    const session = await this.context.newCDPSession(page);
    const { windowId } = await session.send('Browser.getWindowForTarget');
    await session.send('Browser.setWindowBounds', { windowId, bounds: { width, height } });
    await session.detach();
    return page;
  }

  private get commonArguments(): string[] {
    const asRoot = process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : [];
    return [...asRoot, `--class=${this.options.appId}`];
  }

  private async launch(width: number, height: number): Promise<BrowserContext> {
    const { browser, profile, headless, debugPort } = this.options;
    prepareProfile(profile);
    const debugging = [`--remote-debugging-port=${debugPort}`, '--remote-allow-origins=devtools://devtools'];
    const context = await chromium.launchPersistentContext(profile, {
      executablePath: browser,
      headless,
      viewport: null,
      chromiumSandbox: process.getuid?.() !== 0,
      ignoreDefaultArgs: ['--enable-automation'],
      handleSIGINT: false,
      handleSIGTERM: false,
      handleSIGHUP: false,
      args: [
        ...this.commonArguments,
        '--app=data:text/html,',
        `--window-size=${width},${height}`,
        '--disable-sync',
        '--enable-features=SharedArrayBuffer',
        ...(debugPort === undefined ? [] : debugging),
      ],
    });
    await context.route('**/*', (route) =>
      this.answer(route).catch((error: unknown) => {
        if (!this.quitting) console.error('request not answered:', error);
      }),
    );
    context.on('page', (page) => void this.closeUnlessOurs(page));
    context.on('close', () => {
      if (!this.quitting) this.emit('all-windows-closed');
    });
    return context;
  }

  /** A running browser opens one for a second start with the same folder. */
  private openAppWindow(address: string): void {
    const profile = `--user-data-dir=${this.options.profile}`;
    spawn(this.options.browser, [...this.commonArguments, profile, `--app=${address}`], { stdio: 'ignore' });
  }

  /** Whatever else opens a window in this browser (its own keys, a page) does not get one. */
  private async closeUnlessOurs(page: Page): Promise<void> {
    if (await page.opener()) await page.close();
  }

  private async openDeveloperTools(targetId: string): Promise<Page | undefined> {
    if (!this.context || this.options.debugPort === undefined) return undefined;
    const [port] = (await readFile(join(this.options.profile, 'DevToolsActivePort'), 'utf8')).split('\n');
    const page = await this.newPage(1100, 800);
    await page.goto(`devtools://devtools/bundled/devtools_app.html?ws=127.0.0.1:${port}/devtools/page/${targetId}`);
    return page;
  }

  private async answer(route: Route): Promise<void> {
    const request = route.request();
    const url = new URL(request.url());
    if (request.isNavigationRequest() && this.refuses(request)) return route.abort('aborted');
    if (url.pathname.startsWith(messagePath)) return this.receive(route, url.pathname.slice(messagePath.length));
    const redirect = this.redirects.get(url.origin + url.pathname);
    if (redirect) {
      return route.fulfill({ status: 302, headers: { location: redirect, 'access-control-allow-origin': '*' } });
    }
    const scheme = this.schemes.serving(request.url());
    if (!scheme) return route.continue();
    const file = await scheme.read(this.schemes.fromOrigin(request.url()));
    await route.fulfill(file ?? { status: 404, body: 'Not found' });
  }

  private refuses(request: Request): boolean {
    const frame = frameOf(request);
    const window = frame && this.windows.get(frame.page());
    return !!window && !frame.parentFrame() && !window.mayGo(request.url());
  }

  /** A message counts only from the top frame of the window whose key it carries. */
  private async receive(route: Route, type: string): Promise<void> {
    const request = route.request();
    const frame = frameOf(request);
    const window = frame && !frame.parentFrame() ? this.windows.get(frame.page()) : undefined;
    const handler = window?.messages.get(type);
    if (!handler || request.headers()[keyHeader] !== window?.key) return route.fulfill({ status: 403, body: '' });
    try {
      const answer = await handler(JSON.parse(request.postData() ?? 'null') as never);
      await route.fulfill({ contentType: 'application/json', body: JSON.stringify({ answer: answer ?? null }) });
    } catch (error) {
      await route.fulfill({ status: 500, body: error instanceof Error ? error.message : String(error) });
    }
  }
}

/** None for the first request of a page that is still being made. */
function frameOf(request: Request) {
  try {
    return request.frame();
  } catch {
    return undefined;
  }
}
