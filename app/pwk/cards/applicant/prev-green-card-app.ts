import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeYesNoGroup } from '../kit/form-controls';

@Component({ selector: 'app-prev-green-card-app', imports: [CardParts], templateUrl: './prev-green-card-app.html' })
export class PrevGreenCardAppComponent extends CardBase {
  readonly componentName = 'PrevGreenCardAppComponent';
  readonly sessionForm = new FormGroup({
    yesNoProceeding: makeYesNoGroup(),
    yesNoImmigrantVisa: makeYesNoGroup(),
    yesNoDiplomat: makeYesNoGroup(),
    /** No longer asked. Older data files have an answer. */
    yesNoSpecialStatus: makeYesNoGroup(),
    yesNoCrewmanVisa: makeYesNoGroup(),
    yesNoArrivedAsCrewman: makeYesNoGroup(),
    yesNoPreviouslyAppliedForGreenCard: makeYesNoGroup(),
    yesNoPreviouslyHeldGreenCard: makeYesNoGroup(),
  });
}
