import { Directive } from '@angular/core';
import { dateFromFormValue, isUnder18 } from '../../model/calendar-date';
import { CardBase } from '../kit/card-base';

/** The basic-information cards of both spouses tell from the date of birth whether the case is covered. */
@Directive()
export abstract class BasicInfoCard extends CardBase {
  protected abstract readonly ageFlag: 'eligibleAlienOverEighteen' | 'eligibleSponsorOverEighteen';
  /** Only after a change of the date during this visit. */
  showIneligibilityMessage = false;

  override ngOnInit(): void {
    super.ngOnInit();
    const { birthDate } = this.sessionForm.controls;
    this.subValueChange?.add(birthDate?.valueChanges.subscribe((value) => this.handleUnder18(value)));
  }

  private handleUnder18(value: unknown): void {
    const birthDate = dateFromFormValue(value);
    this.showIneligibilityMessage = birthDate !== null && isUnder18(birthDate);
    this.ss[this.ageFlag] = !this.showIneligibilityMessage;
  }
}
