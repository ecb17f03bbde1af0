import { FormControl, FormGroup, type ValidatorFn } from '@angular/forms';
import { readBy, readDigits, readWholeDollars } from './typed-numbers';
import { EmailPattern, maxLengthValidator, patternValidator, requiredValidator } from './validators';

/** The answers that cards ask for again and again. Their shape and names are the data file's. */

export type TextControl = FormControl<string | null>;
/** What is typed while it is no date yet is kept as text. */
export type DateAnswer = { year: number; month: number; day: number } | string | null;

function textControl(required: boolean, ...checks: ValidatorFn[]): TextControl {
  return new FormControl(null, required ? [...checks, requiredValidator()] : checks);
}

export const makeTextControl = (required = true) => textControl(required);
export const makeCityControl = makeTextControl;
export const makeStateControl = makeTextControl;
export const makeCountryControl = makeTextControl;

const digits = /^[0-9]*$/;
/** Copied with those around it. */
const withoutBlanks = (typed: string) => typed.trim();

/** Without the letter A, which stands before the field. */
export function makeAlienNumberControl(required = true): TextControl {
  const length = maxLengthValidator(9, "The A number should be the letter 'A' followed by 8 or 9 digits");
  return readBy(readDigits, textControl(required, length, patternValidator(digits, 'Only numbers allowed')));
}

export function makeDigitsControl(max = 10, required = true): TextControl {
  const checks = [maxLengthValidator(max, 'Too many digits'), patternValidator(digits, 'Invalid number')];
  return readBy(withoutBlanks, textControl(required, ...checks));
}

/** Of a year's income, which may be a loss. */
export function makeWholeDollarsControl(): TextControl {
  const checks = [maxLengthValidator(9, 'Too many digits'), patternValidator(/^-?[0-9]*$/, 'Invalid number')];
  return readBy(readWholeDollars, textControl(true, ...checks));
}

/** Of a USCIS online account. */
export function makeAccountNumberControl(): TextControl {
  return readBy(readDigits, textControl(false, maxLengthValidator(12, 'The number should be maximum 12 digits')));
}

export function makeEmailControl(required = true): TextControl {
  return readBy(withoutBlanks, textControl(required, patternValidator(EmailPattern, 'Invalid email address')));
}

export function makeYearControl(required = true): TextControl {
  return textControl(required, patternValidator(/^[0-9]{4}$/, 'Invalid year, expecting YYYY format'));
}

export function makeYesNoGroup() {
  return new FormGroup({ yesNo: new FormControl<boolean | null>(null, requiredValidator()) });
}

/** Somebody's only name is the family name. */
export function makeNameGroup(required = true) {
  const lastName: TextControl = new FormControl(null, required ? singleNameValidator : null);
  const isMissing = requiredValidator();
  const firstName: TextControl = new FormControl(null, (control) =>
    required && !lastName.value ? isMissing(control) : null,
  );
  lastName.valueChanges.subscribe(() => firstName.updateValueAndValidity({ emitEvent: false }));
  return new FormGroup({ firstName, middleName: makeTextControl(false), lastName });
}
const singleNameValidator = requiredValidator('This field is required. A single name goes here, too.');

export function makeDateGroup(required = true) {
  return new FormGroup({ date: new FormControl<DateAnswer>(null, required ? requiredValidator() : null) });
}

export function makeUsaStateGroup(required = true) {
  return new FormGroup({ usaState: makeStateControl(required) });
}

export type AddressType = 'US' | 'foreign';

/** Both halves stay in the form, whichever type is chosen: nobody loses an address by a look at the other type. */
export function makeAddressGroup(initialType: AddressType | null = null) {
  return new FormGroup({
    addressTypeDropdown: new FormControl<AddressType | null>(initialType, requiredValidator()),
    usAddress: makeTextControl(),
    usPlaceType: makeTextControl(false),
    usApartment: makeTextControl(false),
    usCity: makeCityControl(),
    usState: makeStateControl(),
    usZip: makeTextControl(),
    foreignAddress: makeTextControl(),
    foreignPlaceType: makeTextControl(false),
    foreignApartment: makeTextControl(false),
    foreignCity: makeCityControl(),
    foreignState: makeStateControl(false),
    postalCode: makeTextControl(false),
    country: makeCountryControl(),
  });
}

export type YesNoGroup = ReturnType<typeof makeYesNoGroup>;
export type NameGroup = ReturnType<typeof makeNameGroup>;
export type DateGroup = ReturnType<typeof makeDateGroup>;
export type UsaStateGroup = ReturnType<typeof makeUsaStateGroup>;
export type AddressGroup = ReturnType<typeof makeAddressGroup>;
