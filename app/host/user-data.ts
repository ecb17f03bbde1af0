import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { copyFile, replaceFile, usualMode } from '../desktop/replace-file';
import { withPatience } from '../desktop/system/patience';
import { packExportFile, unpackExportFile } from './export-file';
import { log, logError } from './log';

/** The application's folder of the user's data. */
export class UserDataStore {
  readonly zipDir = join(this.userDataDir, 'pwk-forms');
  readonly tmpDir = join(this.userDataDir, 'tmp');
  readonly assetsDir = join(this.userDataDir, 'assets');
  readonly backupDir = join(this.userDataDir, 'backup');
  readonly dataStorageFile = join(this.userDataDir, 'data.bin');

  /** The newest answers, while there is no room for them here: an export to another disk still has them. */
  unwritten?: Buffer;

  constructor(
    readonly userDataDir: string,
    private readonly packagedAssets: string,
  ) {}

  initializeUserDataDir(): void {
    mkdirSync(join(this.userDataDir, '..'), { recursive: true });
    for (const folder of [this.userDataDir, this.zipDir, this.tmpDir, this.assetsDir, this.backupDir]) {
      ensureDirectory(folder);
    }
    log('copying assets');
    for (const name of readdirSync(this.packagedAssets).filter((entry) => !entry.startsWith('.'))) {
      const [from, to] = [join(this.packagedAssets, name), join(this.assetsDir, name)];
      log('copying', from, to);
      try {
        copyFileSync(from, to);
      } catch (error) {
        // The answers are needed more than this document.
        logError(`couldn't write ${to}: ${String(error)}`);
      }
    }
  }

  /** Without a file: an empty data file, the mark of a new run. */
  initializeDataStorageFile(exportFile?: string): boolean {
    if (exportFile !== undefined) return this.importDataFile(exportFile);
    replaceFile(this.dataStorageFile, '');
    return true;
  }

  /** False when the file was refused or could not be read; the data file then stays as it was. */
  importDataFile(path: string): boolean {
    return succeeds(path, () => this.replaceData(unpackExportFile(readFileSync(path, 'utf8'))));
  }

  /** Takes another data file as it is, such as one of those in `backup/`. */
  setDataStorageFile(path: string): boolean {
    return succeeds(path, () => this.replaceData(readFileSync(path, 'utf8')));
  }

  private replaceData(text: string): void {
    this.backUpDataFile();
    replaceFile(this.dataStorageFile, text);
  }

  exportDataFile(path: string): boolean {
    return succeeds(path, () => {
      const data = this.unwritten ?? withPatience(this.dataStorageFile, () => readFileSync(this.dataStorageFile));
      replaceFile(path, packExportFile(data), usualMode);
    });
  }

  /** For the page. */
  writeTextFile(path: string, text: string): void {
    if (path === this.dataStorageFile) this.unwritten = Buffer.from(text);
    replaceFile(path, text);
    if (path === this.dataStorageFile) this.unwritten = undefined;
  }

  /** Keeps the data file before other data takes its place. */
  private backUpDataFile(): void {
    if (!existsSync(this.dataStorageFile) || statSync(this.dataStorageFile).size === 0) return;
    const time = new Date().toISOString().replace(/[:.]/g, '-');
    copyFile(this.dataStorageFile, join(this.backupDir, `replaced-${time}-data.bin`));
  }
}

function succeeds(path: string, action: () => void): boolean {
  try {
    action();
    return true;
  } catch (error) {
    logError(`couldn't write ${path}: ${String(error)}`);
    return false;
  }
}

export function ensureDirectory(path: string): void {
  const found = statSync(path, { throwIfNoEntry: false });
  if (!found) mkdirSync(path);
  else if (!found.isDirectory()) log(`something very wrong, ${path} exists but was not directory`);
}
