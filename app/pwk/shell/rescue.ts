import { DatePipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { SessionService } from '../store/session-service';

/** In place of the application while the couple's answers cannot be read. */
@Component({ selector: 'app-rescue', imports: [DatePipe], templateUrl: './rescue.html', styleUrl: './rescue.css' })
export class RescueComponent {
  private readonly rescue = inject(SessionService).rescue;
  readonly backup = this.rescue.newestReadableBackup();
  readonly backupEnd = this.backup && this.backup.hour.getTime() + 3_600_000;
  isAskedToStartAnew = false;
  hasFailed = false;

  /** From the entry on, which finds the card saved last. */
  startAgain(): void {
    location.assign('index.html');
  }

  restore(): void {
    this.mend(() => this.rescue.restore(this.backup!));
  }

  startAnew(): void {
    this.mend(() => this.rescue.startAnew());
  }

  private mend(replaceDataFile: () => void): void {
    try {
      replaceDataFile();
      this.startAgain();
    } catch (error) {
      console.error('the data file could not be replaced:', error);
      this.hasFailed = true;
    }
  }
}
