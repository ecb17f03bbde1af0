import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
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
        [attr.id]="it.id"
        [routerLink]="it.url"
        [queryParams]="{ fromSummary: true, anchorId: it.anchor }"
        [attr.aria-label]="'Edit ' + it.title"
        >Edit</a
      >
    </header>
    <summary-lines [lines]="it.lines" [card]="it" />
  `,
  styleUrl: './summary-card.css',
})
export class SummaryCardComponent {
  readonly card = input.required<SummaryCard>();
}
