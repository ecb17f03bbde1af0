import { Component } from '@angular/core';
import { statePages } from '../../../common/outside-pages';
import { InfoCardBase } from '../../cards/kit/card-base';
import { DocumentParts } from '../kit/document-parts';

@Component({
  selector: 'app-nvc-civil-documents',
  imports: [DocumentParts],
  template: `
    @let alien = ss.alien.firstName;
    <document-card
      [card]="this"
      heading="Civil Documents (Part 1) - {{ alien }} and {{ ss.sponsor.firstName }}'s documents"
      listTitle="Provide the following documents:"
    >
      <p>
        The National Visa Center (NVC) requires a list of civil documents to support {{ alien }}'s immigrant visa
        application: official papers such as birth and marriage certificates. Please gather the documents listed below.
      </p>
      <p>
        You only need to submit a scan of them to NVC. But keep the originals available: {{ alien }} will need to bring
        them, plus a photocopy, to the visa interview later. In place of an original you can bring a certified copy,
        that is, an official copy from the office that issued the document.
      </p>
      <p>
        Your civil documents must be issued by an appropriate authority in your country. Use the
        <a [href]="documentFinder">Department of State Document Finder tool</a> to learn about the country-specific
        guidelines.
      </p>
      <visa-center-notes [applicant]="alien" notFrom="the State Department" />
      <source-line><visa-center-sources /></source-line>
    </document-card>
  `,
})
export class NvcCivilDocumentsComponent extends InfoCardBase {
  readonly componentName = 'NvcCivilDocumentsComponent';
  readonly category = 'nvcCivilDocuments';
  readonly documentFinder = statePages.documentFinder;
}
