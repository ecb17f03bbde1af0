import type { FormControl } from '@angular/forms';
import { describe, expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { FiveYearEmploymentComponent } from '../applicant/five-year-employment';
import { FiveYearSchoolComponent } from '../applicant/five-year-school';
import type { CardBase } from '../kit/card-base';
import type { ItemList } from '../kit/item-list';
import { openCard } from '../kit/testing';

describe.each([
  {
    Card: FiveYearEmploymentComponent,
    abroadCard: 'EmploymentAbroadComponent',
    paths: { none: 'hadNoJob', list: 'jobs', type: 'employerAddress.addressTypeDropdown' },
  },
  {
    Card: FiveYearSchoolComponent,
    abroadCard: 'SchoolAbroadComponent',
    paths: { none: 'hadNoEducation', list: 'schools', type: 'schoolAddress.addressTypeDropdown' },
  },
])('$abroadCard', ({ Card, abroadCard, paths }) => {
  it('is asked only while the five-year list has nothing abroad', () => {
    const store = storeInMemory();
    const form = openCard<CardBase>(Card, store).sessionForm;
    const list = form.get(paths.list) as ItemList;
    const none = form.get(paths.none) as FormControl;
    const isAsked = () => store.ws.isEnabled(abroadCard);

    list.add();
    list.at(0).get(paths.type)!.setValue('US');
    expect(isAsked()).toBe(true);
    list.at(1).get(paths.type)!.setValue('foreign');
    expect(isAsked()).toBe(false);
    none.setValue(true);
    expect(isAsked()).toBe(true);
    none.setValue(false);
    expect(isAsked()).toBe(false);
    list.removeAt(1);
    expect(isAsked()).toBe(true);
  });

  it('is not touched by a mere look at the list, which stores no empty entry', () => {
    const store = storeInMemory();
    store.ws.disable(abroadCard);
    const card = openCard<CardBase>(Card, store);
    card.ngOnDestroy();
    expect(store.ws.isEnabled(abroadCard)).toBe(false);
    expect(store.cardStash[card.componentName]!.payload![paths.list]).toEqual([]);
  });
});
