import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { helpSite } from '../../../common/outside-sites';
import { ownSuggestion } from '../../../common/sources';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeNameGroup } from '../kit/form-controls';

@Component({ selector: 'app-card4', imports: [CardParts], templateUrl: './legal-name.html' })
export class LegalNameComponent extends CardBase {
  readonly componentName = 'LegalNameComponent';
  readonly sessionForm = new FormGroup({ name: makeNameGroup() });

  readonly instructions = `${helpSite}/s/i-130instr`;
  readonly ownSuggestion = ownSuggestion;
}
