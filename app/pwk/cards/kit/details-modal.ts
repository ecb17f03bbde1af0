import { Component, computed, inject, input, type TemplateRef } from '@angular/core';
import { NgbModal } from '@ng-bootstrap/ng-bootstrap';
import { HelpButtonDirective } from './help-button';
import { lookupHelpText, type HelpTopic } from './help-texts';

/** A long explanation beside a question, in a dialog. */
@Component({
  selector: 'details-modal',
  imports: [HelpButtonDirective],
  template: `
    <button type="button" class="help" aria-haspopup="dialog" (click)="open(dialog)">
      <i class="fa-solid fa-circle-info info-icon-size" aria-hidden="true"></i>
    </button>
    <ng-template #dialog let-modal>
      <div class="modal-header">
        <h2 class="modal-title" id="help-title">{{ helpContent()?.title }}</h2>
        <button type="button" class="btn-close" aria-label="Close" (click)="modal.dismiss('Cross click')">
          &times;
        </button>
      </div>
      <div class="modal-body" [innerHTML]="helpContent()?.body"></div>
      <div class="modal-footer">
        <button type="button" class="btn" (click)="modal.close('Close click')">Close</button>
      </div>
    </ng-template>
  `,
})
export class DetailsModalComponent {
  readonly topicName = input.required<HelpTopic>();
  readonly helpContent = computed(() => lookupHelpText(this.topicName()));
  private readonly modalService = inject(NgbModal);

  open(content: TemplateRef<unknown>): void {
    this.modalService.open(content, { size: 'lg', ariaLabelledBy: 'help-title' });
  }
}
