import { Component, input } from '@angular/core';
import type { Person } from '../../store/persons';
import { CardParts } from '../kit/card-parts';
import {
  makeCityControl,
  makeCountryControl,
  makeDateGroup,
  type NameGroup,
  type TextControl,
  type YesNoGroup,
} from '../kit/form-controls';

export const makeParentControls = () => ({
  dateOfBirth: makeDateGroup(),
  countryOfBirth: makeCountryControl(),
  countryOfResidence: makeCountryControl(false),
  cityOfResidence: makeCityControl(false),
});

interface ParentControls extends ReturnType<typeof makeParentControls> {
  motherName?: NameGroup;
  fatherName?: NameGroup;
  /** The forms want to know these of the applicant's parents only. */
  yesNoDifferentBirthName?: YesNoGroup;
  birthName?: NameGroup;
  cityOfBirth?: TextControl;
}

/** Asks about one parent whatever the card has controls for. */
@Component({ selector: 'parent-questions', imports: [CardParts], templateUrl: './parent.html' })
export class ParentQuestions {
  readonly controls = input.required<ParentControls>();
  readonly person = input.required<Person>();
}
