import { EventEmitter, once } from 'node:events';
import type { DevToolsSession } from './devtools-protocol';

const closingPatience = 15_000;

/** One page of the browser, in a window of its own. */
export class BrowserPage extends EventEmitter<{ closed: []; stays: []; died: [] }> {
  url = '';
  closed = false;
  readonly end = new Promise<undefined>((resolve) => this.once('closed', () => resolve(undefined)));
  /** Lets the page stay when it holds what it could not save. */
  private mayStay = true;
  /** What a page has not agreed to yet is lost when it goes elsewhere. */
  private readonly started: Promise<unknown>;
  private document = '';
  /** The document that was read last. */
  private readDocument = '';

  constructor(
    /** Also the id of the page's top frame. */
    readonly id: string,
    readonly session: DevToolsSession,
  ) {
    super();
    session.on('Page.frameNavigated', ({ frame }: { frame: { id: string; url: string; loaderId: string } }) => {
      if (frame.id !== id) return;
      this.url = frame.url;
      this.document = frame.loaderId;
    });
    session.on('Page.navigatedWithinDocument', ({ frameId, url }: { frameId: string; url: string }) => {
      if (frameId === id) this.url = url;
    });
    session.on('Page.lifecycleEvent', ({ frameId, loaderId, name }: Record<string, string>) => {
      if (frameId === id && name === 'DOMContentLoaded') this.readDocument = loaderId ?? '';
    });
    session.on('Page.javascriptDialogOpening', ({ type }: { type: string }) => {
      if (type !== 'beforeunload') return;
      session.send('Page.handleJavaScriptDialog', { accept: !this.mayStay }).catch(() => undefined);
      if (this.mayStay) this.emit('stays');
    });
    session.on('Inspector.targetCrashed', () => this.emit('died'));
    this.once('closed', () => {
      this.closed = true;
    });
    this.started = Promise.all([
      session.send('Page.enable'),
      session.send('Inspector.enable'),
      session.send('Page.setLifecycleEventsEnabled', { enabled: true }),
      session.send('Runtime.runIfWaitingForDebugger'),
    ]);
    this.started.catch(() => undefined);
  }

  /** Resolves when the new page has been read, also where the user loads it again meanwhile. */
  async navigate(url: string): Promise<void> {
    await this.started;
    const { errorText, loaderId } = await this.session.send('Page.navigate', { url });
    if (errorText) throw new Error(`${url}: ${errorText}`);
    while (loaderId && loaderId !== this.document) await once(this.session, 'Page.frameNavigated');
    while (this.document !== this.readDocument) await once(this.session, 'Page.lifecycleEvent');
  }

  /** Gives the plain value of an expression, or that of its promise. */
  async evaluate(expression: string): Promise<unknown> {
    const wishes = { awaitPromise: true, returnByValue: true };
    const { result, exceptionDetails } = await this.session.send('Runtime.evaluate', { expression, ...wishes });
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  }

  /** Gives the window this size, or what the screen has room for. One that fills the screen stays as it is. */
  async fit(width: number, height: number): Promise<void> {
    const room = (await this.evaluate(`({
      left: screen.availLeft, top: screen.availTop, width: screen.availWidth, height: screen.availHeight
    })`)) as Record<'left' | 'top' | 'width' | 'height', number>;
    const { windowId, bounds } = await this.session.send('Browser.getWindowForTarget');
    if (bounds.windowState !== 'normal') return;
    const size = { width: Math.min(width, room.width), height: Math.min(height, room.height) };
    /** Where the window begins on an axis, so that its end is in sight. */
    const begin = (wanted = 0, start: number, last: number) => Math.max(start, Math.min(wanted, last));
    const place = {
      left: begin(bounds.left, room.left, room.left + room.width - size.width),
      top: begin(bounds.top, room.top, room.top + room.height - size.height),
    };
    await this.session.send('Browser.setWindowBounds', { windowId, bounds: { ...place, ...size } });
    // Only the system knows how high its title bar is.
    const whole = { windowState: 'maximized' } as const;
    if (size.height === room.height) await this.session.send('Browser.setWindowBounds', { windowId, bounds: whole });
  }

  /**
   * Closes as the user would: the page's `beforeunload` handlers run to their end. A page that holds what it could not
   * save stays, if it may.
   */
  async close(mayStay = false): Promise<void> {
    if (this.closed) return;
    this.mayStay = mayStay;
    const decided = Promise.race([once(this, 'closed'), once(this, 'stays')]);
    await this.session.send('Page.close');
    const late = setTimeout(() => void this.session.send('Target.closeTarget', { targetId: this.id }), closingPatience);
    await decided;
    clearTimeout(late);
  }
}
