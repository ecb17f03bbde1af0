import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { otherPages } from '../../../common/outside-pages';
import { officialInstructions } from '../../../common/outside-sites';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeYesNoGroup } from '../kit/form-controls';

@Component({ selector: 'app-i864-waiver', imports: [CardParts], templateUrl: './i864-waiver.html' })
export class I864WaiverComponent extends CardBase {
  readonly componentName = 'I864WaiverComponent';
  readonly sessionForm = new FormGroup({ yesNoI864Waiver: makeYesNoGroup() });

  readonly instructions = officialInstructions('I-864');
  readonly waiverInstructions = officialInstructions('I-864W');
  readonly pages = otherPages;
}
