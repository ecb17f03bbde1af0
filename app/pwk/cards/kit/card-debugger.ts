import { Component, inject, input, type OnDestroy } from '@angular/core';
import type { FormGroup } from '@angular/forms';
import { mapBundleToLandmarks } from '../../forms/mapping/map-bundle-to-landmarks';
import { SessionService } from '../../store/session-service';
import { SchemaValidatorService } from './schema-validator-service';
import { withoutSecrets } from './without-secrets';

/** Open sections stay open on the next card. */
let foldedAway = { sessionForm: true, intermediate: true, summary: true, validationErrors: true };

/** What a card holds and how it reads, for developers. */
@Component({
  selector: 'card-debugger',
  templateUrl: './card-debugger.html',
  styles: `
    :host {
      display: block;
      margin-top: 32px;
      padding: 16px;
      border: 1px dashed var(--field-line);
      font-size: 14px;
    }
    pre {
      max-height: 400px;
      margin: 6px 0 12px;
      overflow: auto;
    }
    .error {
      color: var(--error);
    }
  `,
})
export class CardDebuggerComponent implements OnDestroy {
  readonly sessionForm = input.required<FormGroup>();
  readonly cardName = input.required<string>();

  private readonly sv = inject(SchemaValidatorService);
  private readonly ss = inject(SessionService);
  readonly hidden = { ...foldedAway };
  readonly json = withoutSecrets;

  ngOnDestroy(): void {
    foldedAway = this.hidden;
  }

  get errors(): unknown {
    return this.sv.validate(this.cardName(), this.sessionForm().value);
  }
  getIntermediate() {
    return this.ss.getIntermediateByName(this.cardName());
  }
  getSummary() {
    return this.ss.getSummaryByName(this.cardName(), this.sessionForm().dirty);
  }
  getValidationErrors(): number | undefined {
    return this.getIntermediate()?.numValidationErrors();
  }
  dumpPayload(): void {
    console.log(withoutSecrets(mapBundleToLandmarks(this.ss.toBundle())));
  }
}
