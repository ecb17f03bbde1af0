import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { greenCardProcedures } from '../../common/outside-sites';
import { base64images } from '../inline-images/base64-images';
import { SessionService } from '../store/session-service';
import { FirstRunPageComponent } from './first-run-page';

const concurrentFiling = { name: 'Concurrent Filing', page: `${greenCardProcedures}/concurrent-filing-of-form-i-485` };
const adjustmentOfStatus = { name: 'Adjustment of Status', page: `${greenCardProcedures}/adjustment-of-status` };
const consularProcessing = { name: 'Consular Processing', page: `${greenCardProcedures}/consular-processing` };

/** What awaits the couple, in five facts about their kind of application. */
@Component({
  selector: 'app-process-overview',
  imports: [FirstRunPageComponent, RouterLink],
  templateUrl: './process-overview.html',
  styleUrl: './process-overview.css',
})
export class ProcessOverviewComponent {
  readonly processOverviewImg = base64images.processOverviewImg;

  constructor(readonly sessionService: SessionService) {}

  get procedure() {
    const { alienIsInUs, sponsorIsCitizen } = this.sessionService;
    if (!alienIsInUs) return consularProcessing;
    return sponsorIsCitizen ? concurrentFiling : adjustmentOfStatus;
  }
}
