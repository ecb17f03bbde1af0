import { Component } from '@angular/core';
import { InfoCardBase } from '../../cards/kit/card-base';
import { DocumentParts } from '../kit/document-parts';

@Component({
  selector: 'app-lpr-proof',
  imports: [DocumentParts],
  template: `
    <document-card
      [card]="this"
      heading="Proof of {{ ss.sponsor.firstName }}'s Lawful Permanent Resident (Green Card) Status"
      badge="For Form I-130"
      listTitle="Provide the following document for your application:"
    >
      <p>
        As a Form I-130 petitioner, {{ ss.sponsor.firstName }} must show proof of U.S. Lawful Permanent Resident (Green
        Card) status. Please provide the following document.
      </p>
      <source-line instructions="I-130" />
    </document-card>
  `,
})
export class LprProofComponent extends InfoCardBase {
  readonly componentName = 'LprProofComponent';
  readonly category = 'proofOfLpr';
}
