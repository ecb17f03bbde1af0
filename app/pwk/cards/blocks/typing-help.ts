import { Component } from '@angular/core';
import { keyboardSite } from '../../../common/outside-sites';
import { ExpandItemComponent } from '../kit/expand-item';

/** For fields that ask for the letters of another language. */
@Component({
  selector: 'typing-help',
  imports: [ExpandItemComponent],
  template: `
    <expand-item infoTitle="What if my computer cannot type this language?" [boldTitle]="false">
      <p>There are easy ways around it. Take Chinese as an example; any other language works the same way.</p>
      <p>
        If your computer can at least <b>display</b> Chinese, you can type it with an online keyboard such as
        <a [href]="keyboardPage" target="_blank">Lexilogos</a>. Then copy the characters and paste them into the fields
        above.
      </p>
      <p>Or ask somebody who writes the language to send you the characters by email, and paste them from there.</p>
    </expand-item>
  `,
})
export class TypingHelpComponent {
  readonly keyboardPage = `${keyboardSite}/keyboard/`;
}
