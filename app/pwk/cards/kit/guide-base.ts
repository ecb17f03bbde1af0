import { Directive } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { SessionService } from '../../store/session-service';
import { assignSubmissionNumber } from '../../wizard/submission-number';
import { InfoCardBase } from './card-base';

/** What a page speaks of: the whole application at once, or one of its two submissions. */
export type Filing = 'citizenInUS' | 'lprInUS 1' | 'lprInUS 2' | 'abroad 1' | 'abroad 2';

/** A page that only tells. It knows which submission it serves and the way to other pages. */
@Directive()
export abstract class GuideBase extends InfoCardBase {
  constructor(
    sessionService: SessionService,
    private readonly route: ActivatedRoute,
  ) {
    super(sessionService);
  }

  get isOnSub1(): boolean {
    return !!this.route.snapshot.data['isOnSub1'];
  }
  get isOnSub2(): boolean {
    return !!this.route.snapshot.data['isOnSub2'];
  }

  getSubmissionNumber(): 1 | 2 {
    const { alienIsInUs, sponsorIsCitizen } = this.ss;
    return assignSubmissionNumber(this.isOnSub1, this.isOnSub2, alienIsInUs && sponsorIsCitizen);
  }

  get filing(): Filing {
    const { alienIsInUs, sponsorIsCitizen } = this.ss;
    if (alienIsInUs && sponsorIsCitizen) return 'citizenInUS';
    return `${alienIsInUs ? 'lprInUS' : 'abroad'} ${this.getSubmissionNumber()}`;
  }

  urlOf(componentName: string, submission = this.getSubmissionNumber()): string | undefined {
    return this.ss.getUrlByComponentName(componentName, submission);
  }
}
