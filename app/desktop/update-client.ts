import { createHash, verify } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { basename } from 'node:path';
import type { InstalledVersions } from './installed-versions';
import { isSafeAddress } from './safe-address';
import { buildTarget } from './system/by-system';

/** What the feed says of the newest version for one system. Its Ed25519 signature lies beside it. */
export interface UpdateManifest {
  readonly version: string;
  readonly system: string;
  /** The version of Node.js that belongs to it. */
  readonly runtime: string;
  /** With that Node.js, as on a first copy. */
  readonly complete: Archive;
  /** For copies that run on it already. */
  readonly update: Archive;
}

interface Archive {
  readonly file: string;
  readonly sha256: string;
}

export interface DownloadProgress {
  readonly bytesPerSecond: number;
  readonly percent: number;
  readonly transferred: number;
  readonly total: number;
}

interface UpdateEvents {
  'checking-for-update': [];
  'update-available': [UpdateManifest];
  'update-not-available': [];
  'download-progress': [DownloadProgress];
  'update-downloaded': [UpdateManifest];
  error: [unknown];
}

export interface UpdateClientOptions {
  readonly currentVersion: string;
  /** PEM. */
  readonly publicKey: string;
  readonly versions: InstalledVersions;
}

const manifestName = `latest-${buildTarget}.json`;

/** Keeps an installed copy current from a feed. An update waits beside the running version until `install` chooses it. */
export class UpdateClient extends EventEmitter<UpdateEvents> {
  logger: (line: string) => void = () => undefined;
  private feed = '';
  private found?: UpdateManifest;
  /** The version that has been downloaded. */
  private waiting?: string;

  constructor(private readonly options: UpdateClientOptions) {
    super();
  }

  setFeed(address: string): void {
    this.feed = address.endsWith('/') ? address : `${address}/`;
  }

  async checkForUpdates(): Promise<void> {
    this.emit('checking-for-update');
    await this.attempt(async () => {
      const text = await this.fetchFile(manifestName);
      const signature = Buffer.from((await this.fetchFile(`${manifestName}.sig`)).toString(), 'base64');
      if (!verify(null, text, this.options.publicKey, signature))
        throw new Error(`${manifestName} is not signed by us`);
      const manifest = JSON.parse(text.toString()) as UpdateManifest;
      if (manifest.system !== buildTarget) throw new Error(`${manifestName} is for ${manifest.system}`);
      this.logger(`the feed has ${manifest.version}, running ${this.options.currentVersion}`);
      if (!isNewer(manifest.version, this.options.currentVersion)) {
        this.emit('update-not-available');
        return;
      }
      this.found = manifest;
      this.emit('update-available', manifest);
    });
  }

  async downloadUpdate(): Promise<void> {
    await this.attempt(async () => {
      if (!this.found) throw new Error('no update has been found');
      const { version, runtime, complete, update } = this.found;
      const { file, sha256 } = runtime === process.version ? update : complete;
      const { versions } = this.options;
      // Before the download, which a copy in a read-only place would repeat in vain.
      versions.makeRoomFor(version);
      const archive = await this.fetchFile(basename(file), true);
      const digest = createHash('sha256').update(archive).digest('hex');
      if (digest !== sha256) throw new Error(`${file} is not the signed archive`);
      await versions.unpack(version, archive);
      this.waiting = version;
      this.logger(`${version} waits to be installed`);
      this.emit('update-downloaded', this.found);
    });
  }

  /** The next start is one of the downloaded version. Gives its folder. */
  install(): string {
    if (!this.waiting) throw new Error('no update waits');
    const folder = this.options.versions.choose(this.waiting);
    this.waiting = undefined;
    return folder;
  }

  private async attempt(work: () => Promise<void>): Promise<void> {
    try {
      await work();
    } catch (error) {
      this.logger(`failed: ${String(error)}`);
      if (this.listenerCount('error') > 0) this.emit('error', error);
    }
  }

  private async fetchFile(name: string, reportsProgress = false): Promise<Buffer> {
    const address = new URL(name, this.feed);
    if (!isSafeAddress(address)) throw new Error(`${address.origin} is no safe feed: it must use https`);
    this.logger(`fetching ${address.href}`);
    const response = await fetch(address);
    if (!response.ok || !response.body) throw new Error(`${address.href} answered ${response.status}`);
    if (!isSafeAddress(new URL(response.url))) throw new Error(`${address.origin} led to an unsafe address`);
    const total = Number(response.headers.get('content-length'));
    const chunks: Uint8Array[] = [];
    const start = Date.now();
    let transferred = 0;
    for await (const chunk of response.body as unknown as AsyncIterable<Uint8Array>) {
      chunks.push(chunk);
      transferred += chunk.length;
      if (!reportsProgress) continue;
      const bytesPerSecond = Math.round(transferred / Math.max(0.001, (Date.now() - start) / 1000));
      this.emit('download-progress', { bytesPerSecond, percent: (100 * transferred) / total, transferred, total });
    }
    return Buffer.concat(chunks);
  }
}

function isNewer(version: string, than: string): boolean {
  const [left, right] = [version, than].map((text) => text.split('.').map(Number));
  const place = [0, 1, 2].find((index) => left?.[index] !== right?.[index]);
  return place !== undefined && (left?.[place] ?? 0) > (right?.[place] ?? 0);
}
