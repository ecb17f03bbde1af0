import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import {
  PublicChargeAssetOptions,
  PublicChargeEducationOptions,
  PublicChargeIncomeOptions,
  PublicChargeLiabilityOptions,
  type PublicChargeOption,
} from '../../model/public-charge-options';
import { textRules } from '../../model/text-rules';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeControlBy, makeDateGroup, makePastDateGroup, makeTextControl, makeYesNoGroup } from '../kit/form-controls';
import { ItemList } from '../kit/item-list';
import { PublicChargeExemptionsComponent } from './public-charge-exemptions';

const choicesOf = (options: readonly PublicChargeOption[]) =>
  options.map(({ value, label: text }) => ({ value, text }));

@Component({
  selector: 'app-public-charge-2022',
  imports: [CardParts, PublicChargeExemptionsComponent],
  templateUrl: './public-charge.html',
})
export class PublicCharge2022Component extends CardBase {
  readonly componentName = 'PublicCharge2022Component';
  readonly sessionForm = new FormGroup({
    yesNoSubjectToPublicCharge: makeYesNoGroup(),
    householdSize: makeTextControl(),
    householdIncome: makeTextControl(),
    asset: makeTextControl(),
    liability: makeTextControl(),
    education: makeTextControl(),
    highestGradeCompleted: makeTextControl(),
    certifications: new ItemList(() => new FormGroup({ certificationDescription: makeTextControl(false) })),
    yesNoEverReceivedBenefits: makeYesNoGroup(),
    meansTestedPublicBenefits: new ItemList(
      () =>
        new FormGroup({
          mtpbName: makeTextControl(),
          mtpbStartDate: makePastDateGroup(),
          mtpbEndDate: makeDateGroup(false),
          mtpbAmount: makeControlBy(textRules.dollars, false),
          mtpbReason: makeTextControl(),
        }),
    ),
  });

  /** A family is exempt only after the death of the service member. */
  readonly spouseServes =
    this.ss.sponsorYesNoMilitary === true || this.ss.CurrentMarriageComponent.spouseIsInArmy?.isTrue === true;

  readonly householdIncomes = choicesOf(PublicChargeIncomeOptions);
  readonly assets = choicesOf(PublicChargeAssetOptions);
  readonly liabilities = choicesOf(PublicChargeLiabilityOptions);
  readonly educations = choicesOf(PublicChargeEducationOptions);
}
