import { Component } from '@angular/core';
import { statePages, uscisPages } from '../../common/outside-pages';
import { DetailsModalComponent } from '../cards/kit/details-modal';
import { GuideBase } from '../cards/kit/guide-base';
import { GuidePageComponent } from '../cards/kit/guide-page';
import { SourceLineComponent } from '../cards/kit/source-line';
import { TravelAdviceComponent } from '../cards/kit/travel-advice';
import { VisaCenterDeadlineComponent } from '../cards/kit/visa-center-deadline';
import { AddressChangeComponent } from './address-change';

@Component({
  selector: 'app-track-status',
  imports: [
    AddressChangeComponent,
    DetailsModalComponent,
    GuidePageComponent,
    SourceLineComponent,
    TravelAdviceComponent,
    VisaCenterDeadlineComponent,
  ],
  templateUrl: './track-status.html',
  styles: 'span { white-space: nowrap; }',
})
export class TrackStatusComponent extends GuideBase {
  readonly componentName = 'TrackStatusComponent';
  readonly uscis = uscisPages;
  readonly state = statePages;

  get heading(): string {
    switch (this.filing) {
      case 'citizenInUS':
        return 'While your Green Card application is pending with USCIS';
      case 'abroad 2':
        return 'Track Your Application Status';
      default:
        return `While Submission ${this.getSubmissionNumber()} is pending`;
    }
  }
}
