import { Component, inject, Injector, input } from '@angular/core';
import type { Terms } from '../../../bridge/main-window';

@Component({
  selector: 'terms-link',
  template: `<button type="button" aria-haspopup="dialog" (click)="open()"><ng-content /></button>`,
  styles: `
    button {
      padding: 0;
      border: 0;
      background: none;
      color: var(--primary);
      font: inherit;
      text-decoration: underline;
      text-underline-offset: 2px;
      cursor: pointer;
    }
  `,
})
export class TermsLinkComponent {
  readonly to = input.required<Terms>();
  private readonly injector = inject(Injector);

  async open(): Promise<void> {
    const { openTerms } = await import('./terms');
    openTerms(this.to(), this.injector);
  }
}
