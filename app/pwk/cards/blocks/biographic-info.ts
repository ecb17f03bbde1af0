import { Directive } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { textRules } from '../../model/text-rules';
import { CardBase } from '../kit/card-base';
import { makeControlBy, makeTextControl } from '../kit/form-controls';
import { listTickedBoxes } from '../kit/ticked-boxes';

const makeBox = () => new FormControl(false);

/** What both spouses are asked about their looks and origin. */
@Directive()
export abstract class BiographicInfoCard extends CardBase {
  readonly sessionForm = new FormGroup({
    ethnicity: makeTextControl(),
    race: new FormGroup({
      white: makeBox(),
      asian: makeBox(),
      black: makeBox(),
      indian: makeBox(),
      islander: makeBox(),
    }),
    eyeColor: makeTextControl(),
    hairColor: makeTextControl(),
    weight: makeControlBy(textRules.weight),
    height: new FormGroup({
      heightFoot: makeControlBy(textRules.feet, 'Feet is required'),
      heightInch: makeControlBy(textRules.inches, 'Inches is required'),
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
