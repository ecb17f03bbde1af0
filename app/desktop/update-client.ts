import { execFile } from 'node:child_process';
import { createHash, verify } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { promisify } from 'node:util';

/**
 * What the feed's `latest.json` says of the newest version. `latest.json.sig` is its Ed25519 signature, and `file` a
 * gzipped tar archive of the application's folder.
 */
export interface UpdateManifest {
  readonly version: string;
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
  /** The folder of the running application. */
  readonly folder: string;
  /** A file that every working copy has. */
  readonly program: string;
}

/** Keeps the application's folder current from a feed. An update waits beside the folder until `install` swaps them. */
export class UpdateClient extends EventEmitter<UpdateEvents> {
  autoDownload = true;
  autoInstallOnAppQuit = true;
  logger: (line: string) => void = () => undefined;
  private feed = '';
  private found?: UpdateManifest;
  private ready = false;

  constructor(private readonly options: UpdateClientOptions) {
    super();
    process.once('exit', () => {
      if (this.ready && this.autoInstallOnAppQuit) this.install();
    });
  }

  private get waitingFolder(): string {
    return `${this.options.folder}.update`;
  }

  setFeed(address: string): void {
    this.feed = address.endsWith('/') ? address : `${address}/`;
  }

  async checkForUpdates(): Promise<void> {
    this.emit('checking-for-update');
    await this.attempt(async () => {
      const text = await this.fetchFile('latest.json');
      const signature = Buffer.from((await this.fetchFile('latest.json.sig')).toString(), 'base64');
      if (!verify(null, text, this.options.publicKey, signature)) throw new Error('latest.json is not signed by us');
      const manifest = JSON.parse(text.toString()) as UpdateManifest;
      this.logger(`the feed has ${manifest.version}, running ${this.options.currentVersion}`);
      if (!isNewer(manifest.version, this.options.currentVersion)) {
        this.emit('update-not-available');
        return;
      }
      this.found = manifest;
      this.emit('update-available', manifest);
      if (this.autoDownload) await this.downloadUpdate();
    });
  }

  async downloadUpdate(): Promise<void> {
    await this.attempt(async () => {
      if (!this.found) throw new Error('no update has been found');
      const archive = await this.fetchFile(basename(this.found.file), true);
      const digest = createHash('sha256').update(archive).digest('hex');
      if (digest !== this.found.sha256) throw new Error(`${this.found.file} is not the signed archive`);
      await this.unpack(archive);
      this.ready = true;
      this.logger(`${this.found.version} waits in ${this.waitingFolder}`);
      this.emit('update-downloaded', this.found);
    });
  }

  /** Puts the downloaded update in the place of the running copy, which is kept until the next download. */
  install(): void {
    const { folder } = this.options;
    const before = `${folder}.before`;
    rmSync(before, { recursive: true, force: true });
    renameSync(folder, before);
    try {
      renameSync(this.waitingFolder, folder);
    } catch (error) {
      renameSync(before, folder);
      throw error;
    }
    this.ready = false;
  }

  private async attempt(work: () => Promise<void>): Promise<void> {
    try {
      await work();
    } catch (error) {
      this.logger(`failed: ${String(error)}`);
      if (this.listenerCount('error') > 0) this.emit('error', error);
    }
  }

  private async unpack(archive: Buffer): Promise<void> {
    const packed = `${this.waitingFolder}.tar.gz`;
    rmSync(this.waitingFolder, { recursive: true, force: true });
    mkdirSync(this.waitingFolder);
    writeFileSync(packed, archive);
    await promisify(execFile)('tar', ['-xzf', packed, '-C', this.waitingFolder]);
    rmSync(packed);
    if (!existsSync(join(this.waitingFolder, this.options.program))) throw new Error('the archive has no application');
  }

  private async fetchFile(name: string, reportsProgress = false): Promise<Buffer> {
    const address = new URL(name, this.feed);
    if (!isSafe(address)) throw new Error(`${address.origin} is no safe feed: it must use https`);
    this.logger(`fetching ${address.href}`);
    const response = await fetch(address);
    if (!response.ok || !response.body) throw new Error(`${address.href} answered ${response.status}`);
    if (!isSafe(new URL(response.url))) throw new Error(`${address.origin} led to an unsafe address`);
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

/** Over plain http, only this machine is believed. */
function isSafe({ protocol, hostname }: URL): boolean {
  return protocol === 'https:' || (protocol === 'http:' && ['localhost', '127.0.0.1', '[::1]'].includes(hostname));
}

function isNewer(version: string, than: string): boolean {
  const [left, right] = [version, than].map((text) => text.split('.').map(Number));
  const place = [0, 1, 2].find((index) => left?.[index] !== right?.[index]);
  return place !== undefined && (left?.[place] ?? 0) > (right?.[place] ?? 0);
}
