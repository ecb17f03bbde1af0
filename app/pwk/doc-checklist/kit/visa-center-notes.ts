import { Component, input } from '@angular/core';
import { statePages } from '../../../common/outside-pages';
import { ExpandItemComponent } from '../../cards/kit/expand-item';
import { SourceNoteComponent } from '../../cards/kit/source-note';
import { TranslationTemplateComponent } from './translation-template';

/** What the National Visa Center wants to know of translations and of documents that are missing. */
@Component({
  selector: 'visa-center-notes',
  imports: [ExpandItemComponent, SourceNoteComponent, TranslationTemplateComponent],
  template: `
    <expand-item infoTitle="About Translating Documents">
      <p>
        Every document needs a certified translation, unless it is written in English or in the official language of the
        country in which {{ applicant() }} is applying for the immigrant visa. The translation must include a statement,
        signed by the translator, that the translation is accurate and that the translator is competent to translate.
      </p>
      <source-note><a [href]="pages.collectDocuments" target="_blank">Department of State</a></source-note>
      <translation-template [notFrom]="notFrom()" />
    </expand-item>
    <expand-item infoTitle="Important Notice on Missing Documents" noBottomMargin>
      <ul>
        <li>
          If the country-specific guidelines of the
          <a [href]="pages.documentFinder">Department of State Document Finder tool</a> say that a required document is
          not available in that country, you do not need to submit it to NVC.
        </li>
        <li>
          If you cannot obtain a required document for another reason, submit a detailed written explanation to NVC
          together with your other documents.
        </li>
        <li>
          At the visa interview, the consular officer decides whether you must obtain the missing document before a visa
          can be issued.
        </li>
        <li>
          As a general rule, a consular officer must review every document that the
          <a [href]="pages.documentFinder">Document Finder tool</a> lists as available. So try to obtain all required
          documents: your case is delayed while one is missing.
        </li>
      </ul>
      <source-note><a [href]="pages.collectDocuments" target="_blank">Department of State</a></source-note>
    </expand-item>
  `,
})
export class VisaCenterNotesComponent {
  readonly applicant = input.required<string>();
  readonly notFrom = input.required<string>();
  readonly pages = statePages;
}

@Component({
  selector: 'visa-center-sources',
  template: `
    <a [href]="pages.civilDocuments" target="_blank">State Department Civil Documents</a>,
    <a [href]="pages.submitDocuments" target="_blank">State Department Submit Documents</a>
  `,
})
export class VisaCenterSourcesComponent {
  readonly pages = statePages;
}
