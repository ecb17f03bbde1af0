import { Component, inject, input } from '@angular/core';
import { NgbModal } from '@ng-bootstrap/ng-bootstrap';
import type { Terms } from '../../../bridge/main-window';

/** Shows a text that comes with the program, with or without a network. */
export async function openTerms(terms: Terms, dialogs: NgbModal): Promise<void> {
  const { TermsComponent } = await import('./terms');
  dialogs.open(TermsComponent, { size: 'lg', ariaLabelledBy: 'terms-title' }).componentInstance.terms = terms;
}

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
  private readonly dialogs = inject(NgbModal);

  open(): void {
    void openTerms(this.to(), this.dialogs);
  }
}
