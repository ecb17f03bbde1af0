import { Component } from '@angular/core';
import { statePages, uscisPages } from '../../common/outside-pages';
import { removalOfConditionsPage } from '../../common/outside-sites';
import { waitingTimes } from '../../common/waiting-times';
import { GuideBase } from '../cards/kit/guide-base';
import { GuidePageComponent } from '../cards/kit/guide-page';
import { RemovalOfConditionsComponent } from '../cards/kit/removal-of-conditions';
import { SourceLineComponent } from '../cards/kit/source-line';
import { TravelAdviceComponent } from '../cards/kit/travel-advice';
import { TimelineComponent } from './timeline/timeline';
import { WaitingPeriodComponent } from './waiting-period';

@Component({
  selector: 'app-application-timeline',
  imports: [
    GuidePageComponent,
    RemovalOfConditionsComponent,
    SourceLineComponent,
    TimelineComponent,
    TravelAdviceComponent,
    WaitingPeriodComponent,
  ],
  templateUrl: './application-timeline.html',
  styles: 'source-line + .alert { margin-top: 32px; }',
})
export class ApplicationTimelineComponent extends GuideBase {
  readonly componentName = 'ApplicationTimelineComponent';
  readonly waitingTimes = waitingTimes;
  readonly uscis = uscisPages;
  readonly state = statePages;
  readonly removalOfConditionsPage = removalOfConditionsPage;

  get heading(): string {
    if (this.isOnSub1) return 'Timeline after Submission 1, and when to start Submission 2';
    return this.isOnSub2 ? 'Timeline after Submission 2' : 'Green Card application timeline';
  }
}
