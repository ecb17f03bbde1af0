import { Component } from '@angular/core';
import { InfoCardBase } from '../../cards/kit/card-base';
import { DocumentParts } from '../kit/document-parts';

@Component({
  selector: 'app-government-id',
  imports: [DocumentParts],
  template: `
    <document-card
      [card]="this"
      heading="{{ ss.alien.firstName }}'s Identification Documents"
      badge="For Form I-485, and (Forms I-131 and I-765 if applicable)"
    >
      <p>
        Form I-485 (and Forms I-131 and I-765 if applicable) requires {{ ss.alien.firstName }}'s government-issued photo
        ID. Each form's requirement is different, so make sure to read them carefully.
      </p>
      <source-line instructions="I-485, I-131, I-765" />
    </document-card>
  `,
})
export class GovernmentIdComponent extends InfoCardBase {
  readonly componentName = 'GovernmentIdComponent';
  readonly category = 'governmentId';
}
