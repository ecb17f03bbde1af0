import type { Page } from './page';

/** A page for tests: its user-data folder is the map `files`, its events end up in `events`. */
export class PageInMemory implements Page {
  readonly files = new Map([['/user/data.bin', '']]);
  readonly events: CustomEvent[] = [];
  /** While set, no file can be written. */
  diskFull = false;

  readonly desktopBridge: Page['desktopBridge'] = {
    isDesktop: true,
    myID: '00:11:22:33:44:55',
    myOS: 'linux 6.1',
    userDataDir: '/user',
    officialForms: {},
    sendMessageToMain: async () => {},
    encode: (text) => `abcdefghijklmnop:${Buffer.from(text).toString('base64')}`,
    decode: (text) => {
      const [vector, cipher] = text.split(':');
      if (vector?.length !== 16 || cipher === undefined) throw new Error('cannot decode');
      return Buffer.from(cipher, 'base64').toString();
    },
    downloadAsset: async () => {},
  };

  readonly fileBridge: Page['fileBridge'] = {
    readTextFile: (path) => {
      const text = this.files.get(path);
      if (text === undefined) throw new Error(`no such file: ${path}`);
      return text;
    },
    writeTextFile: (path, text) => {
      if (this.diskFull) throw new Error('disk full');
      this.files.set(path, text);
    },
    appendTextFile: (path, text) => this.fileBridge.writeTextFile(path, (this.files.get(path) ?? '') + text),
    /** Each is as old as its place in the map tells. */
    listFiles: (folder) =>
      [...this.files].flatMap(([path, text], date) => {
        const name = path.slice(path.lastIndexOf('/') + 1);
        return path === `${folder}/${name}` ? { name, size: text.length, date } : [];
      }),
    copyFile: (from, to) => {
      if (this.files.has(to)) throw new Error(`there is a file already: ${to}`);
      this.fileBridge.writeTextFile(to, this.fileBridge.readTextFile(from));
    },
  };

  readonly pathBridge = { joinPath: (...pieces: string[]) => pieces.join('/') };
  readonly compressionBridge = { deflateBase64: (text: string) => Buffer.from(text).toString('base64') };

  readonly document = { dispatchEvent: (event: Event) => this.events.push(event as CustomEvent) > 0 };
  private readonly stored = new Map<string, string>();
  readonly localStorage = {
    getItem: (key: string) => this.stored.get(key) ?? null,
    setItem: (key: string, value: string) => void this.stored.set(key, value),
  };

  private readonly window = new EventTarget();
  readonly addEventListener = this.window.addEventListener.bind(this.window) as Page['addEventListener'];
  /** False when the page asks to stay. */
  close(): boolean {
    return this.window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
  }
}
