import { booleanAttribute, Component, input } from '@angular/core';

/** A title that opens the explanation placed inside. */
@Component({
  selector: 'expand-item',
  template: `
    <button type="button" [attr.aria-expanded]="expanded" (click)="onClick()">
      <i class="fa-solid" [class]="expanded ? 'fa-chevron-down' : 'fa-chevron-right'" aria-hidden="true"></i>
      <span>{{ infoTitle() }}</span>
    </button>
    @if (expanded) {
      <div class="panel"><ng-content /></div>
    }
  `,
  styleUrl: './expand-item.css',
  host: {
    '[class.bold]': 'boldTitle()',
    '[class.small]': 'smallFont()',
    '[class.source]': 'isPageSource()',
    '[class.tight]': 'noBottomMargin()',
  },
})
export class ExpandItemComponent {
  readonly infoTitle = input.required<string>();
  readonly boldTitle = input(true, { transform: booleanAttribute });
  readonly smallFont = input(false, { transform: booleanAttribute });
  readonly isPageSource = input(false, { transform: booleanAttribute });
  readonly noBottomMargin = input(false, { transform: booleanAttribute });
  expanded = false;

  onClick(): void {
    this.expanded = !this.expanded;
  }
}
