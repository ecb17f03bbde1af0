import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { officialInstructions } from '../../../common/outside-sites';
import { ownSuggestion } from '../../../common/sources';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeNameGroup } from '../kit/form-controls';

@Component({ selector: 'app-card4', imports: [CardParts], templateUrl: './legal-name.html' })
export class LegalNameComponent extends CardBase {
  readonly componentName = 'LegalNameComponent';
  readonly sessionForm = new FormGroup({ name: makeNameGroup() });

  readonly instructions = officialInstructions('I-130');
  readonly ownSuggestion = ownSuggestion;
}
