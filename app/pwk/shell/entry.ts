import { Component, inject } from '@angular/core';
import type { OnInit } from '@angular/core';
import { Router } from '@angular/router';
import { loadAllSync } from '../store/data-file-loader';
import { DesktopService } from '../store/desktop-service';
import { appendToLog } from '../store/load-log';
import { environment } from './environment';
import { WorksheetService } from './worksheet-service';

const firstCard = '/step/1/part/1/card/1';

/** Shows nothing: a new couple goes on to the screening, a returning one to the card saved last. */
@Component({ selector: 'app-entry-component', template: '' })
export class EntryComponent implements OnInit {
  private readonly router = inject(Router);
  private readonly desktop = inject(DesktopService);
  private readonly worksheet = inject(WorksheetService);

  ngOnInit(): void {
    // Replaced in the history, so that going back from the first page does not end up here again.
    void this.router.navigateByUrl(this.startingUrl(), { replaceUrl: true });
  }

  private startingUrl(): string {
    const record = this.readDataFile();
    if (!record) return '/screening';
    const { lastIndex } = record;
    if (lastIndex === undefined || lastIndex === null) return firstCard;
    const url = this.worksheet.getUrlByIndex(lastIndex);
    if (url) return url;
    console.error("couldn't navigate to ", lastIndex, ' in', this.worksheet.topLevel.indexToUrl);
    return firstCard;
  }

  private readDataFile(): { lastIndex?: number | null } | null {
    const { dataStorageFile, logFile } = this.desktop;
    if (!dataStorageFile || !logFile) return null;
    try {
      return loadAllSync(dataStorageFile, environment.encodeDataBin, logFile);
    } catch (error) {
      appendToLog(logFile, `loadAllSync failure in entry ${error}`);
      return {};
    }
  }
}
