import { Component } from '@angular/core';
import { uscisPages } from '../../../common/outside-pages';
import { InfoCardBase } from '../../cards/kit/card-base';
import { DocumentParts } from '../kit/document-parts';

/** The medical examination. */
@Component({
  selector: 'app-additional-documents',
  imports: [DocumentParts],
  templateUrl: './additional-documents.html',
})
export class AdditionalDocumentsComponent extends InfoCardBase {
  readonly componentName = 'AdditionalDocumentsComponent';
  readonly category = 'additionalDocuments';
  readonly uscis = uscisPages;
}
