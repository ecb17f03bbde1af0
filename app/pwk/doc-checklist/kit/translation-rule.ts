import { Component, input } from '@angular/core';
import { TranslationTemplateComponent } from './translation-template';

/** What USCIS asks of translations. A note on the source is its content. */
@Component({
  selector: 'translation-rule',
  imports: [TranslationTemplateComponent],
  template: `
    <p>
      Any document with information in a foreign language needs a full English translation, together with the
      translator's certification. This is a statement that the translation is complete and accurate, and that the
      translator is competent to translate from the foreign language into English. The translator must sign it.
      {{ adviser() }} recommends that it also gives the translator's printed name, the date and contact information.
    </p>
    <ng-content />
    <translation-template />
  `,
})
export class TranslationRuleComponent {
  readonly adviser = input('USCIS');
}
