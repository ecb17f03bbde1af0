import { padTwoDigits } from '../model/calendar-date';
import { loadAllSync } from './data-file-loader';
import type { DesktopService } from './desktop-service';
import { LoadLog } from './load-log';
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
    const log = new LoadLog(this.es.logFile!, this.page);
    for (const name of this.backupNames().sort().reverse()) {
      const file = this.page.pathBridge.joinPath(this.es.backupFolder!, name);
      try {
        if (loadAllSync(file, this.encoded, log, this.page)) return { file, hour: hourOf(name) };
      } catch (error) {
        console.error(`${name} cannot be read:`, error);
      } finally {
        log.write();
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

  /** Copies what the data file holds into the backups, where nothing replaces it. */
  keepDataFile(): void {
    const isThere = this.page.fileBridge.listFiles(this.page.desktopBridge.userDataDir).includes('data.bin');
    if (isThere && this.textOf(this.es.dataStorageFile!) !== '') this.keep(this.es.dataStorageFile!, 'data');
  }

  /** The backup of this hour is kept too: the run that begins now will soon write its own in that place. */
  private replaceDataFile(text: string): void {
    const { dataStorageFile, backupFile } = this.es;
    this.keepDataFile();
    if (this.textOf(backupFile!)) this.keep(backupFile!, 'backup');
    this.page.fileBridge.writeTextFile(dataStorageFile!, text);
  }

  private keep(file: string, what: string): void {
    const now = new Date();
    const moment = [now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes(), now.getSeconds()];
    const name = `kept-${now.getFullYear()}-${moment.map(padTwoDigits).join('-')}-${what}.bin`;
    this.page.fileBridge.copyFile(file, this.page.pathBridge.joinPath(this.es.backupFolder!, name));
  }

  private textOf(file: string): string | null {
    try {
      return this.page.fileBridge.readTextFile(file);
    } catch {
      return null;
    }
  }

  private backupNames(): string[] {
    try {
      return this.page.fileBridge.listFiles(this.es.backupFolder!).filter((name) => backupName.test(name));
    } catch (error) {
      console.error('the backups cannot be listed:', error);
      return [];
    }
  }
}

function hourOf(name: string): Date {
  const [year, month, day, hour] = backupName.exec(name)!.slice(1).map(Number);
  return new Date(year!, month! - 1, day, hour);
}
