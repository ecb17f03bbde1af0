import { Component, computed, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { shownLines } from './shown-lines';
import type { Lines, SummaryCard } from './summary-data';

/** Labels and their answers. A missing answer is a link to the card that asks for it. */
@Component({
  selector: 'summary-lines',
  imports: [RouterLink],
  templateUrl: './summary-lines.html',
  styleUrl: './summary-lines.css',
})
export class SummaryLinesComponent {
  readonly lines = input.required<Lines>();
  readonly card = input.required<SummaryCard>();

  readonly shownLines = computed(() => shownLines(this.lines()));
}
