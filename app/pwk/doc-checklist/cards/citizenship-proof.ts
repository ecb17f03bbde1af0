import { Component } from '@angular/core';
import { InfoCardBase } from '../../cards/kit/card-base';
import { DocumentParts } from '../kit/document-parts';

@Component({
  selector: 'app-citizenship-proof',
  imports: [DocumentParts],
  template: `
    <document-card
      [card]="this"
      heading="Proof of U.S. citizenship"
      badge="For Form I-130"
      listTitle="Provide *ONE* of the following documents for your application (you can provide more than one, but only one is required):"
    >
      <p>As a Form I-130 petitioner, {{ ss.sponsor.firstName }} must show proof of U.S. citizenship.</p>
      <p><b>NOTE:</b> You only need to provide <u>ONE</u> of the documents listed below.</p>
      <expand-item infoTitle="What if you were born in the U.S. and an official document is not available?">
        <secondary-evidence />
        <source-note instructions="I-130 Pages 6, 8 & 9" />
      </expand-item>
      <source-line instructions="I-130">, page 6</source-line>
    </document-card>
  `,
})
export class CitizenshipProofComponent extends InfoCardBase {
  readonly componentName = 'CitizenshipProofComponent';
  readonly category = 'proofOfCitizenship';
}
