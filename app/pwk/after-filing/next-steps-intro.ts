import { Component } from '@angular/core';
import { GuideBase } from '../cards/kit/guide-base';
import { IntroPageComponent } from '../cards/kit/intro-page';
import { topicsAfterSubmission1 } from './submission-topics';

@Component({
  selector: 'app-intro-next-steps',
  imports: [IntroPageComponent],
  template: `
    <intro-page partTitle="What's Next?" picture="next-steps.jpg">
      <p>
        @if (isOnSub1) {
          Good work on completing Submission 1 <img src="assets/icons/emojis/thumb-up.png" alt="👍" /> In the next
          section, we will explain in detail what happens next after Submission 1. This includes:
        } @else {
          Congratulations on {{ isOnSub2 ? 'completing Submission 2' : 'submitting the application' }}
          <img src="assets/icons/emojis/party.png" alt="🎉" />
          {{ isOnSub2 ? 'Now,' : 'In the next section,' }} we will explain in detail what happens next, all the way
          until you receive that lovely green card. This includes:
        }
      </p>
      <ul>
        @for (topic of topics; track topic) {
          <li>{{ topic }}</li>
        }
      </ul>
      <p>Let's get started!</p>
    </intro-page>
  `,
})
export class IntroNextStepComponent extends GuideBase {
  readonly componentName = 'IntroNextStepComponent';

  get topics(): string[] {
    if (this.isOnSub1) return topicsAfterSubmission1(this.ss);
    return [
      this.isOnSub2 ? 'Timeline after Submission 2' : 'Timeline after submission',
      'How to track your case status',
      `Things to note while ${this.isOnSub2 ? 'Submission 2' : 'your application'} is pending`,
      'Prepare for the Green Card interview',
      ...(this.ss.alienIsInUs ? [] : ['Enter the U.S. and receive Green Card']),
      'Things to note after receiving Green Card',
    ];
  }
}
