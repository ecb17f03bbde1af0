import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { officialFormPage, officialInstructions } from '../../../common/outside-sites';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import {
  makeDateGroup,
  makePastDateGroup,
  makeDigitsControl,
  makeTextControl,
  makeYesNoGroup,
} from '../kit/form-controls';
import { TravelAdviceComponent } from '../kit/travel-advice';

@Component({
  selector: 'app-travel-auth',
  imports: [CardParts, TravelAdviceComponent],
  templateUrl: './travel-authorization.html',
})
export class TravelAuthComponent extends CardBase {
  readonly componentName = 'TravelAuthComponent';
  readonly sessionForm = new FormGroup({
    yesNoTravel: makeYesNoGroup(),
    departureDate: makeDateGroup(),
    tripLength: makeDigitsControl(3),
    yesNoMultiTravel: makeYesNoGroup(),
    yesNoPermit: makeYesNoGroup(),
    yesNoProceeding131: makeYesNoGroup(),
    yesNoRefugeeStatus: makeYesNoGroup(),
    yesNoEverIssuedAdvanceParoleDocument: makeYesNoGroup(),
    alienPreviousAdvanceParoleIssueDate: makePastDateGroup(),
    alienPreviousAdvanceParoleDisposition: makeTextControl(),
    travelPurposeOfTrip: makeTextControl(),
    travelCountriesIntendedToVisit: makeTextControl(),
    eMedicalParoleeId: makeTextControl(false),
    yesNoEverUsedOtherBirthdateForOtherNames: makeYesNoGroup(),
    otherBirthdateExplanation: makeTextControl(),
  });

  readonly form = officialFormPage('I-131');
  readonly instructions = officialInstructions('I-131');
}
