import { Directive } from '@angular/core';
import { FormControl, FormGroup, type ValidatorFn } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { listTickedBoxes } from '../kit/ticked-boxes';
import { maxLengthValidator, patternValidator, requiredValidator } from '../kit/validators';

const makeBox = () => new FormControl(false);
const makeText = (...checks: ValidatorFn[]) => new FormControl<string | null>(null, checks);
const digits = /^[0-9]*$/;

/** What both spouses are asked about their looks and origin. */
@Directive()
export abstract class BiographicInfoCard extends CardBase {
  readonly sessionForm = new FormGroup({
    ethnicity: makeText(requiredValidator()),
    race: new FormGroup({
      white: makeBox(),
      asian: makeBox(),
      black: makeBox(),
      indian: makeBox(),
      islander: makeBox(),
    }),
    eyeColor: makeText(requiredValidator()),
    hairColor: makeText(requiredValidator()),
    weight: makeText(
      maxLengthValidator(4),
      requiredValidator(),
      patternValidator(digits, 'Only numbers allowed for pound'),
    ),
    height: new FormGroup({
      heightFoot: makeText(
        maxLengthValidator(1),
        requiredValidator('Feet is required'),
        patternValidator(digits, 'Only numbers allowed for foot'),
      ),
      heightInch: makeText(
        requiredValidator('Inches is required'),
        patternValidator(/^([0-9]|10|11)?$/, 'Must be number 0 through 11'),
      ),
    }),
  });
  tickedRaces!: FormControl<string[]>;

  readonly ethnicities = ['Hispanic or Latino', 'Not Hispanic or Latino'];
  readonly races = [
    { value: 'white', text: 'White' },
    { value: 'asian', text: 'Asian' },
    { value: 'black', text: 'Black or African American' },
    { value: 'indian', text: 'American Indian or Alaska Native' },
    { value: 'islander', text: 'Native Hawaiian or Other Pacific Islander' },
  ];
  readonly eyeColors = ['Black', 'Blue', 'Brown', 'Gray', 'Green', 'Hazel', 'Maroon', 'Pink', 'Unknown/Other'];
  readonly hairColors = [
    'Black',
    'Blond',
    { value: 'Bald', text: 'Bald (No hair)' },
    'Brown',
    'Gray',
    'Red',
    'Sandy',
    'White',
    'Unknown/Other',
  ];

  override ngOnInit(): void {
    super.ngOnInit();
    this.tickedRaces = listTickedBoxes(this.sessionForm, this.sessionForm.controls.race);
  }
}
