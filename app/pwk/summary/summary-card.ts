import { Component, computed, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { WorksheetService } from '../wizard/worksheet-service';
import type { SummaryCard } from './summary-data';
import { SummaryLinesComponent } from './summary-lines';

@Component({
  selector: 'summary-card',
  imports: [RouterLink, SummaryLinesComponent],
  template: `
    @let it = card();
    <header>
      <h3>{{ it.title }}</h3>
      <a
        [id]="it.anchor"
        [routerLink]="url()"
        [queryParams]="{ fromSummary: true, anchorId: it.anchor }"
        [attr.aria-label]="'Edit ' + it.title"
        >Edit</a
      >
    </header>
    <summary-lines [lines]="it.lines" [cardUrl]="url()" />
  `,
  styleUrl: './summary-card.css',
})
export class SummaryCardComponent {
  readonly card = input.required<SummaryCard>();
  private readonly worksheet = inject(WorksheetService);
  readonly url = computed(() => this.worksheet.topLevel.lookupUrlByCardName(this.card().componentName)!);
}
