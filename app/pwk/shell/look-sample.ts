import { Component } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { CardParts } from '../cards/kit/card-parts';
import type { Choice } from '../cards/kit/choice';
import {
  makeAddressGroup,
  makeAlienNumberControl,
  makeDateGroup,
  makeDigitsControl,
  makeNameGroup,
  makeTextControl,
  makeUsaStateGroup,
  makeYesNoGroup,
} from '../cards/kit/form-controls';
import { ItemList } from '../cards/kit/item-list';
import { requiredValidator } from '../cards/kit/validators';

/** Every control that cards are made of, to copy from and to try. */
@Component({
  selector: 'app-look-sample',
  imports: [CardParts],
  templateUrl: './look-sample.html',
})
export class LookSampleComponent {
  readonly colors = ['Black', 'Blue', 'Brown', 'Gray', 'Green', 'Hazel'];
  readonly arrivals: readonly Choice[] = [
    { value: 'admitted', text: 'Admitted', hint: 'For example as a visitor or a student.', help: 'admission' },
    { value: 'paroled', text: 'Paroled', hint: 'For example as a humanitarian parole.', help: 'parole' },
    { value: 'other', text: 'None of the above' },
  ];
  readonly races: readonly Choice[] = [
    { value: 'white', text: 'White' },
    { value: 'asian', text: 'Asian' },
  ];

  readonly form = new FormGroup({
    name: makeNameGroup(),
    yesNo: makeYesNoGroup(),
    birthDate: makeDateGroup(),
    eyeColor: new FormControl('Brown'),
    arrival: new FormControl<string | null>(null, requiredValidator()),
    race: new FormGroup({ white: new FormControl(true), asian: new FormControl(false) }),
    hadNoPassport: new FormControl(false),
    weight: makeDigitsControl(3),
    aNumber: makeAlienNumberControl(),
    notAsked: new FormControl({ value: 'Not to be changed', disabled: true }),
    explanation: makeTextControl(),
    state: makeUsaStateGroup(),
    address: makeAddressGroup(),
    countries: new ItemList(() => makeTextControl()),
    jobs: new ItemList(() => new FormGroup({ employer: makeTextControl(), startDate: makeDateGroup() })),
  });
}
