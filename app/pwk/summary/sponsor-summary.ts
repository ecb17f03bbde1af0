import { Component } from '@angular/core';
import { InfoCardBase } from '../cards/kit/card-base';
import { eNotification } from './sponsor/e-notification';
import { employment } from './sponsor/employment';
import { family } from './sponsor/family';
import { financialSupport } from './sponsor/financial-support';
import { immigrationInfo } from './sponsor/immigration-info';
import { personalInfo } from './sponsor/personal-info';
import { placesLived } from './sponsor/places-lived';
import { cardsOf } from './summary-data';
import { SummaryPageComponent } from './summary-page';

@Component({
  selector: 'app-step2-summary',
  imports: [SummaryPageComponent],
  template: '<summary-page heading="Sponsor Info Summary" [parts]="parts" />',
})
export class SponsorStep2SummaryComponent extends InfoCardBase {
  private readonly card = cardsOf(this.ss.sponsorSummary, this.ss.ws);

  readonly parts = [
    personalInfo,
    placesLived,
    financialSupport,
    immigrationInfo,
    family,
    employment,
    eNotification,
  ].map((part) => part(this.card, this.ss));
}
