import { Component } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { otherPages } from '../../../common/outside-pages';
import { admissionClasses, diplomatClasses } from '../../model/admission-classes';
import { cameWithoutAdmission, statusMayEnd } from '../../model/applicant/immigration';
import { calendarDateFromFormValue, isMoreThan90DaysBefore, toLocalDate } from '../../model/calendar-date';
import { commonStatuses } from '../../model/status-kinds';
import { textRules } from '../../model/text-rules';
import { ExpiredPassportComponent } from '../blocks/expired-passport';
import {
  isMarriageWithin90DaysOf,
  NinetyDayRuleComponent,
  ninetyDayRulePage,
  ninetyDayRuleSources,
} from '../blocks/ninety-day-rule';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import {
  makeCityControl,
  makeControlBy,
  makeCountryControl,
  makeDateGroup,
  makeNameGroup,
  makeStateControl,
  makeTextControl,
  makeYesNoGroup,
} from '../kit/form-controls';
import { usStateChoices } from '../kit/usa-state';

const makeBox = () => new FormControl<boolean | null>(false);

@Component({
  selector: 'app-last-entry',
  imports: [CardParts, ExpiredPassportComponent, NinetyDayRuleComponent],
  templateUrl: './last-entry.html',
})
export class LastEntryComponent extends CardBase {
  readonly componentName = 'LastEntryComponent';
  readonly sessionForm = new FormGroup({
    hadNoPassport: makeBox(),
    passportNumber: makeTextControl(),
    countryOfIssuance: makeCountryControl(),
    passportExpiration: makeDateGroup(),
    yesNoMostRecentPassport: makeYesNoGroup(),
    mostRecentPassportNumber: makeTextControl(),
    mostRecentPassportCountryOfIssuance: makeCountryControl(),
    mostRecentPassportExpiration: makeDateGroup(),
    visaNumber: makeTextControl(false),
    visaIssueDate: makeDateGroup(false),
    cityOfLastEntry: makeCityControl(),
    stateOfLastEntry: makeStateControl(),
    dateOfLastEntry: makeDateGroup(),
    yesNoLastArrivalWasFirstTime: makeYesNoGroup(),
    hadNoI94: makeBox(),
    i94Num: makeControlBy(textRules.i94Number),
    i94ExpirationDs: makeBox(),
    i94Expiration: makeDateGroup(),
    i94Name: makeNameGroup(false),
    i94ImmigrationStatus: makeTextControl(),
    yesNoStatusChange: makeYesNoGroup(),
    currentStatus: makeTextControl(),
    currentStatusExpirationDS: makeBox(),
    currentStatusExpiration: makeDateGroup(),
    yesNoInspection: makeYesNoGroup(),
    admitOrParole: makeTextControl(),
    admittedStatus: makeTextControl(),
    paroledStatus: makeTextControl(),
  });
  /** Also while the date is not known. */
  isMoreThan90DaysSinceLastEntry = true;

  readonly admissionClasses = admissionClasses;
  readonly commonStatuses = commonStatuses;
  readonly states = [{ value: '', text: '' }, ...usStateChoices];
  readonly i94Website = otherPages.i94;
  readonly rulePage = ninetyDayRulePage;
  readonly ruleSources = ninetyDayRuleSources;

  override ngOnInit(): void {
    super.ngOnInit();
    this.onDateOfLastEntryChange();
  }

  override onValueChanged(): void {
    this.checkEligibleDiplomat();
    this.onDateOfLastEntryChange();
  }

  /** Then there is no Form I-94 to ask about. */
  get cameWithoutAdmission(): boolean {
    return cameWithoutAdmission(this.ss.LastEntryComponent);
  }

  get statusMayEnd(): boolean {
    return statusMayEnd(this.ss.LastEntryComponent);
  }

  private checkEligibleDiplomat(): void {
    const { yesNoStatusChange, currentStatus, hadNoI94, i94ImmigrationStatus } = this.sessionForm.value;
    const hasChanged = yesNoStatusChange?.yesNo ?? null;
    const statusAtArrival = this.cameWithoutAdmission || hadNoI94 ? null : i94ImmigrationStatus;
    const status = hasChanged ? currentStatus : statusAtArrival;
    this.ss.eligibleDiplomat = hasChanged === null || !diplomatClasses.includes(status ?? '');
  }

  private onDateOfLastEntryChange(): void {
    const entry = calendarDateFromFormValue(this.sessionForm.value.dateOfLastEntry);
    const { dateOfMarriage } = this.ss.CurrentMarriageComponent;
    this.ss.eligible90DayRule = !isMarriageWithin90DaysOf(entry, dateOfMarriage);
    this.isMoreThan90DaysSinceLastEntry = !entry || isMoreThan90DaysBefore(toLocalDate(entry)!, new Date());
  }
}
