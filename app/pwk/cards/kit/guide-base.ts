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
    return this.filing.endsWith('1');
  }
  get isOnSub2(): boolean {
    return this.filing.endsWith('2');
  }

  /** The history may lead back to a page that the case, having changed, no longer has. It then tells of Submission 1. */
  getSubmissionNumber(): 1 | 2 {
    const isOnSub2 = !!this.route.snapshot.data['isOnSub2'];
    return assignSubmissionNumber(!isOnSub2, isOnSub2, this.ss.filesAllAtOnce);
  }

  get filing(): Filing {
    if (this.ss.filesAllAtOnce) return 'citizenInUS';
    return `${this.ss.alienIsInUs ? 'lprInUS' : 'abroad'} ${this.getSubmissionNumber()}`;
  }

  /** Nothing where the case lacks the page; its link is plain text. */
  urlOf(componentName: string, submission = this.getSubmissionNumber()): string | undefined {
    try {
      return this.ss.getUrlByComponentName(componentName, submission);
    } catch {
      return undefined;
    }
  }
}
