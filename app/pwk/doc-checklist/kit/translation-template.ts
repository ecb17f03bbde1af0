import { Component, input } from '@angular/core';
import { DownloadLinkComponent } from './download-link';

/** What a translator can sign. */
@Component({
  selector: 'translation-template',
  imports: [DownloadLinkComponent],
  template: `
    <p>
      Here is a
      <download-link file="Certification by Translator.docx">template for the translation certification</download-link>
      you can download as a reference. (Note: This template is a PetitionWorks suggestion only, not from
      {{ notFrom() }}.)
    </p>
  `,
})
export class TranslationTemplateComponent {
  readonly notFrom = input('USCIS');
}
