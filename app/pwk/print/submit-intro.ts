import { Component } from '@angular/core';
import { GuideBase } from '../cards/kit/guide-base';
import { IntroPageComponent } from '../cards/kit/intro-page';
import { VisaCenterSubmissionComponent } from './visa-center-submission';

@Component({
  selector: 'app-intro-step5',
  imports: [IntroPageComponent, VisaCenterSubmissionComponent],
  template: `
    @let allAtOnce = filing === 'citizenInUS';
    @if (filing === 'abroad 2') {
      <visa-center-submission [applicant]="ss.alien.firstName" />
    } @else {
      <intro-page partTitle="Submit Application" picture="submit.jpg">
        <p>
          Finally, it's time to organize all the forms and documents, and send them out
          <img src="assets/icons/emojis/angel.png" alt="😇" />
        </p>
        <p>
          In this {{ allAtOnce ? 'step' : 'section' }}, we will walk you through how to organize and submit the
          application package. This includes:
        </p>
        <ul>
          <li>Pay USCIS filing fees</li>
          <li>Organize and assemble the application package according to USCIS guidelines</li>
          <li>Mail to the correct address</li>
          @if (allAtOnce) {
            <li>Timeline after submission</li>
            <li>Track your case status</li>
            <li>Things to note while your application is pending</li>
            <li>Prepare for the Green Card interview</li>
            <li>Things to note after receiving Green Card</li>
          }
        </ul>
        <p>Let's get started!</p>
      </intro-page>
    }
  `,
})
export class IntroStep5Component extends GuideBase {
  readonly componentName = 'IntroStep5Component';
}
