import { Component } from '@angular/core';
import { GuideBase } from '../cards/kit/guide-base';
import { IntroPageComponent } from '../cards/kit/intro-page';

@Component({
  selector: 'app-intro-step4',
  imports: [IntroPageComponent],
  template: `
    <intro-page partTitle="Print Forms" picture="review-and-print.jpg">
      <p>
        You've made awesome progress – we are almost done! Now it's time to review and print the filled-out forms
        <img src="assets/icons/emojis/blush-smile.png" alt="😊" />
      </p>
      <p>
        In this {{ filing === 'citizenInUS' ? 'step' : 'section' }}, we will help you get the application forms ready.
        This includes:
      </p>
      <ul>
        <li>Review, download and print {{ papers }}</li>
        <li>Sign, date, and complete some manual parts</li>
        <li>Go through a final check</li>
      </ul>
      <p>Let's get started!</p>
    </intro-page>
  `,
})
export class IntroStep4Component extends GuideBase {
  readonly componentName = 'IntroStep4Component';

  get papers(): string {
    if (this.filing === 'abroad 2') return 'Form I-864';
    const submission = this.filing === 'citizenInUS' ? '' : ` for Submission ${this.getSubmissionNumber()}`;
    return `the filled out application forms and cover letter${submission}`;
  }
}
