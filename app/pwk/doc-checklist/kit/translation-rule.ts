import { Component, input } from '@angular/core';
import { TranslationTemplateComponent } from './translation-template';

/** What USCIS asks of translations. A note on the source is its content. */
@Component({
  selector: 'translation-rule',
  imports: [TranslationTemplateComponent],
  template: `
    <p>
      Any document with information in a foreign language needs a full English translation. The translator must sign a
      certification that the translation is complete and accurate, and that he or she is competent to translate from the
      foreign language into English. The certification must have the translator's signature. {{ adviser() }} recommends
      that it also gives the translator's printed name, the date and contact information.
    </p>
    <ng-content />
    <translation-template />
  `,
})
export class TranslationRuleComponent {
  readonly adviser = input('USCIS');
}
