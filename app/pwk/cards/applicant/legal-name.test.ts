import { expect, it } from 'vitest';
import { openCard } from '../kit/testing';
import { storeInMemory } from '../../store/store-in-memory';
import { LegalNameComponent } from './legal-name';

it('opens with the first name of the screening and names the applicant by what is typed', () => {
  const store = storeInMemory();
  store.saveScreenQuestionAnswers('Ana', 'Ben');
  const card = openCard(LegalNameComponent, store);
  const { firstName, lastName } = card.sessionForm.controls.name.controls;
  expect(firstName.value).toBe('Ana');

  firstName.setValue('Anna');
  lastName.setValue('Ruiz');
  expect(card.person).toMatchObject({ firstName: 'Anna', lastName: 'Ruiz' });
  firstName.setValue('');
  expect(card.person).toMatchObject({ firstName: 'Ruiz', fullName: 'Ruiz' });
  expect(store.cardStash['LegalNameComponent']).toEqual({
    payload: { name: { firstName: '', middleName: null, lastName: 'Ruiz' } },
    dirty: true,
  });
});
