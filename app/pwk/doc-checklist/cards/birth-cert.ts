import { Component } from '@angular/core';
import { statePages } from '../../../common/outside-pages';
import { InfoCardBase } from '../../cards/kit/card-base';
import { DocumentParts } from '../kit/document-parts';

@Component({
  selector: 'app-birth-cert',
  imports: [DocumentParts],
  templateUrl: './birth-cert.html',
})
export class BirthCertComponent extends InfoCardBase {
  readonly componentName = 'BirthCertComponent';
  readonly category = 'birthCert';
  readonly documentFinder = statePages.documentFinder;
}
