import { padTwoDigits } from '../shell/worksheet-tree';
import { loadAllSync } from './data-file-loader';
import type { DesktopService } from './desktop-service';
import type { Page } from './page';

export interface Backup {
  file: string;
  /** The clock hour in which it was written. */
  hour: Date;
}

const backupName = /^backup-(\d{4})-(\d\d)-(\d\d)-(\d\d)-data\.bin$/;

/** The ways out when the data file cannot be read. The page is to be loaded afresh after each of them. */
export class DataFileRescue {
  constructor(
    private readonly es: DesktopService,
    private readonly encoded: boolean,
    private readonly page: Pick<Page, 'desktopBridge' | 'fileBridge' | 'pathBridge'>,
  ) {}

  newestReadableBackup(): Backup | null {
    const { backupFolder, logFile } = this.es;
    if (!backupFolder || !logFile) return null;
    const names = this.page.fileBridge.listFiles(backupFolder).filter((name) => backupName.test(name));
    for (const name of names.sort().reverse()) {
      const file = this.page.pathBridge.joinPath(backupFolder, name);
      try {
        if (loadAllSync(file, this.encoded, logFile, this.page)) return { file, hour: hourOf(name) };
      } catch (error) {
        console.error(`${name} cannot be read:`, error);
      }
    }
    return null;
  }

  restore({ file }: Backup): void {
    this.replaceDataFile(this.page.fileBridge.readTextFile(file));
  }

  startAnew(): void {
    this.replaceDataFile('');
  }

  /** Copies the data file, unless it is empty, into the backups, under a name that no other file has. */
  keepDataFile(): void {
    const { dataStorageFile, backupFolder } = this.es;
    if (!dataStorageFile || !backupFolder || this.isEmpty(dataStorageFile)) return;
    const now = new Date();
    const moment = [now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes(), now.getSeconds()];
    const name = `kept-${now.getFullYear()}-${moment.map(padTwoDigits).join('-')}-data.bin`;
    this.page.fileBridge.copyFile(dataStorageFile, this.page.pathBridge.joinPath(backupFolder, name));
  }

  private replaceDataFile(text: string): void {
    const { dataStorageFile } = this.es;
    if (!dataStorageFile) return;
    if (this.dataFileExists()) this.keepDataFile();
    this.page.fileBridge.writeTextFile(dataStorageFile, text);
  }

  private isEmpty(file: string): boolean {
    try {
      return this.page.fileBridge.readTextFile(file) === '';
    } catch {
      return false;
    }
  }

  private dataFileExists(): boolean {
    return this.page.fileBridge.listFiles(this.page.desktopBridge.userDataDir).includes('data.bin');
  }
}

function hourOf(name: string): Date {
  const [year, month, day, hour] = backupName.exec(name)!.slice(1).map(Number);
  return new Date(year!, month! - 1, day, hour);
}
