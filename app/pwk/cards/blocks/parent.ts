import { Component, input } from '@angular/core';
import { isUnknown } from '../../model/values/name';
import type { Person } from '../../store/persons';
import { CardParts } from '../kit/card-parts';
import type { DateGroup, NameGroup, TextControl, YesNoGroup } from '../kit/form-controls';

interface ParentControls {
  motherName?: NameGroup;
  fatherName?: NameGroup;
  dateOfBirth: DateGroup;
  countryOfBirth: TextControl;
  countryOfResidence: TextControl;
  cityOfResidence: TextControl;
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

  readonly isUnknown = isUnknown;
  readonly ifUnknown =
    'Leave a field empty if nobody knows the answer. If the name is unknown, too, enter “Unknown” as the family name.';
}
