import { Injectable } from '@angular/core';
import { SessionService } from '../../store/session-service';
import { TimelineTable, type Timeline } from './timeline-table';

@Injectable({ providedIn: 'root' })
export class TimelineService {
  constructor(private readonly ss: SessionService) {}

  /** With the couple's first names as they are now. */
  get timeline(): Timeline {
    const cells = TimelineTable.cells.map((cell) => ({
      ...cell,
      title: this.ss.fillTemplate(cell.title)!,
      body: this.ss.fillMarkup(cell.body)!,
    }));
    return { ...TimelineTable, cells };
  }
}
