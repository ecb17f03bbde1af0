import { Component } from '@angular/core';
import { InfoCardBase } from '../cards/kit/card-base';
import type { SessionService } from '../store/session-service';
import { eNotification } from './sponsor/e-notification';
import { employment } from './sponsor/employment';
import { family } from './sponsor/family';
import { financialSupport } from './sponsor/financial-support';
import { immigrationInfo } from './sponsor/immigration-info';
import { personalInfo } from './sponsor/personal-info';
import { placesLived } from './sponsor/places-lived';
import { cardsOf, type SummaryPart } from './summary-data';
import { SummaryPageComponent } from './summary-page';

export function sponsorParts(store: SessionService): SummaryPart[] {
  const card = cardsOf(store.sponsorSummary, store.ws);
  return [personalInfo, placesLived, financialSupport, immigrationInfo, family, employment, eNotification].map((part) =>
    part(card, store),
  );
}

@Component({
  selector: 'app-step2-summary',
  imports: [SummaryPageComponent],
  template: '<summary-page heading="Sponsor Info Summary" [parts]="parts" />',
})
export class SponsorStep2SummaryComponent extends InfoCardBase {
  readonly parts = sponsorParts(this.ss);
}
