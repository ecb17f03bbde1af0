import { Component } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { uscisPages } from '../../../common/outside-pages';
import { officialInstructions } from '../../../common/outside-sites';
import { barsFor } from '../../model/bars-to-adjustment';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeYesNoGroup } from '../kit/form-controls';
import { listTickedBoxes } from '../kit/ticked-boxes';
import { LawfulStatusHelpComponent } from './lawful-status-help';

const makeBox = () => new FormControl<boolean | null>(null);

@Component({
  selector: 'app-bars-to-adjustment',
  imports: [CardParts, LawfulStatusHelpComponent],
  templateUrl: './bars-to-adjustment.html',
})
export class BarsToAdjustmentComponent extends CardBase {
  readonly componentName = 'BarsToAdjustmentComponent';
  readonly sessionForm = new FormGroup({
    bars: new FormGroup({
      noInspection: makeBox(),
      crewman: makeBox(),
      unauthorizedEmployment: makeBox(),
      unlawfulStatus: makeBox(),
      fallOutLawfulStatu: makeBox(),
      inTransit: makeBox(),
      guam: makeBox(),
      visaWaiver: makeBox(),
      employmentBased: makeBox(),
      violdateStatus: makeBox(),
      noneOfTheAbove: makeBox(),
    }),
    yesNoIna245i: makeYesNoGroup(),
  });
  readonly shownBars = barsFor(this.ss.sponsorIsCitizen);

  readonly formInstructions = officialInstructions('I-485');
  readonly supplementInstructions = officialInstructions('I-485SupA');
  readonly exceptions = uscisPages.barsToAdjustmentExceptions;

  override ngOnInit(): void {
    super.ngOnInit();
    listTickedBoxes(this.sessionForm, this.sessionForm.controls.bars);
  }
}
