import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, RouterOutlet } from '@angular/router';

/** The white card around every page of a step. */
@Component({
  selector: 'app-parts',
  imports: [RouterOutlet],
  template: `
    <div class="card">
      <div
        class="card-body"
        [class.card-body-whole-card]="!isOnSummary && !partUsesDocCardType"
        [class.card-body-whole-card-summary]="isOnSummary"
        [class.card-body-whole-card-doc-card]="partUsesDocCardType"
        [class.card-body-whole-card-intro]="isOnStepIntro"
        [class.card-body-whole-card-non-intro]="!isOnStepIntro && !isOnSummary"
      >
        <router-outlet />
      </div>
    </div>
  `,
  styles: ':host { display: block; }',
})
export class PartsComponent {
  private readonly data = toSignal(inject(ActivatedRoute).data, { requireSync: true });

  get isOnSummary(): boolean {
    return !!this.data()['isSummaryPage'];
  }
  get partUsesDocCardType(): boolean {
    return !!this.data()['partUsesDocCardType'];
  }
  get isOnStepIntro(): boolean {
    return !!this.data()['stepIntro'];
  }
}
