import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { bindConditionalFieldsMapping } from '../kit/conditional-fields';
import { makeDigitsControl, makeYesNoGroup } from '../kit/form-controls';

@Component({ selector: 'app-household-size', imports: [CardParts], templateUrl: './household-size.html' })
export class HouseholdSizeComponent extends CardBase {
  readonly componentName = 'HouseholdSizeComponent';
  protected override readonly about = 'sponsor';
  readonly sessionForm = new FormGroup({
    yesNoChildren: makeYesNoGroup(),
    numOfChildren: makeDigitsControl(2),
    yesNoDependent: makeYesNoGroup(),
    numOfDependents: makeDigitsControl(2),
    yesNoImmigrant: makeYesNoGroup(),
    numOfImmigrants: makeDigitsControl(2),
  });
  private readonly ccfms = {
    controlConditionalFieldsMappingSet: [
      { controlingFieldName: 'yesNoChildren', conditionalFieldName: 'numOfChildren', displayCondition: true },
      { controlingFieldName: 'yesNoDependent', conditionalFieldName: 'numOfDependents', displayCondition: true },
      { controlingFieldName: 'yesNoImmigrant', conditionalFieldName: 'numOfImmigrants', displayCondition: true },
    ],
  };

  override ngOnInit(): void {
    super.ngOnInit();
    bindConditionalFieldsMapping(this.ccfms, this.sessionForm, false);
    for (const binding of bindConditionalFieldsMapping(this.ccfms, this.sessionForm)) this.subValueChange?.add(binding);
  }

  override onValueChanged(): void {
    this.calculateHouseholdSize();
  }

  checkFormValidity(): boolean {
    return this.sessionForm.valid;
  }

  /** The sponsor, the applicant and everybody counted here. */
  private calculateHouseholdSize(): void {
    const { numOfChildren, numOfDependents, numOfImmigrants } = this.sessionForm.value;
    const counted = [numOfChildren, numOfDependents, numOfImmigrants].map(Number);
    this.ss.householdSize = this.checkFormValidity() ? counted.reduce((sum, count) => sum + (count || 0), 2) : null;
  }

  /** Every change has been saved. */
  protected override onLeave(): void {}
}
