import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { otherPages, uscisPages } from '../../../common/outside-pages';
import { officialFormPage } from '../../../common/outside-sites';
import { textRules } from '../../model/text-rules';
import { isBelowMinimum, isSponsorAbroad } from '../../store/rules/income-test';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeControlBy, makeYesNoGroup } from '../kit/form-controls';
import { IncomeShortfallComponent } from './income-shortfall';

@Component({
  selector: 'app-income-test',
  imports: [CardParts, IncomeShortfallComponent],
  templateUrl: './income-test.html',
})
export class IncomeTestComponent extends CardBase {
  readonly componentName = 'IncomeTestComponent';
  protected override readonly about = 'sponsor';
  readonly sessionForm = new FormGroup({
    yesNoIncome: makeYesNoGroup(),
    amountOfIncome: makeControlBy(textRules.yearlyIncome),
  });

  readonly insert1 =
    '<strong>Note:</strong> the sponsoring spouse must complete and submit their own Form I-864 in any case: even if the applicant has a joint sponsor, who submits another Form I-864, and even if the sponsoring spouse has no income.';
  readonly guidelines = officialFormPage('I-864P');
  readonly incomeRules = otherPages.incomeRules;
  readonly publicCharge = uscisPages.publicChargeAppendix;

  get minimum(): string {
    return this.ss.minIncome?.toLocaleString('en-US') ?? '';
  }
  get livesAbroad(): boolean {
    return isSponsorAbroad(this.ss);
  }

  override ngOnInit(): void {
    super.ngOnInit();
    this.sessionForm.controls.amountOfIncome.addValidators(({ value }) => this.checkMinimum(value));
    this.updateAmountValidator();
  }

  override onValueChanged(): void {
    this.updateAmountValidator();
  }

  /** The check of the amount depends on the answer above it. */
  private updateAmountValidator(): void {
    this.sessionForm.controls.amountOfIncome.updateValueAndValidity({ emitEvent: false });
  }

  private checkMinimum(amount: string | null) {
    const saysNo = this.sessionForm.controls.yesNoIncome.value.yesNo === false;
    if (saysNo || !isBelowMinimum(this.ss, amount)) return null;
    return { myMinValueValidator: { msg: `The minimum income required is ${this.ss.minIncome}.` } };
  }
}
