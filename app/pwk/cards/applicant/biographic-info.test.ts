import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { validationMessages } from '../kit/validation-messages';
import { openCard } from '../kit/testing';
import { BiographicInfoComponent } from './biographic-info';

it.each([
  ['weight', '', ['This field is required.']],
  ['weight', '0150', null],
  ['weight', '12345', ['Too long (Max length: 4 characters)']],
  ['weight', '12a45', ['Too long (Max length: 4 characters)', 'Only numbers allowed for pound']],
  ['height.heightFoot', '', ['Feet is required']],
  ['height.heightFoot', '10', ['Too long (Max length: 1 characters)']],
  ['height.heightFoot', 'a', ['Only numbers allowed for foot']],
  ['height.heightInch', '', ['Inches is required']],
  ['height.heightInch', '0', null],
  ['height.heightInch', '11', null],
  ['height.heightInch', '12', ['Must be number 0 through 11']],
  ['height.heightInch', '05', ['Must be number 0 through 11']],
])('%s of "%s" shows %j', (path, answer, messages) => {
  const control = openCard(BiographicInfoComponent).sessionForm.get(path)!;
  control.setValue(answer);
  expect(validationMessages(control, true)).toEqual(messages);
});

it('stores its empty answers as soon as it opens, as not edited', () => {
  const store = storeInMemory();
  openCard(BiographicInfoComponent, store);
  expect(store.cardStash['BiographicInfoComponent']).toEqual({
    payload: {
      ethnicity: null,
      race: { white: false, asian: false, black: false, indian: false, islander: false },
      eyeColor: null,
      hairColor: null,
      weight: null,
      height: { heightFoot: null, heightInch: null },
      selectedItems2: [],
    },
    dirty: false,
  });
});
