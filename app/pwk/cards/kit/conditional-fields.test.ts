import { FormControl, FormGroup } from '@angular/forms';
import { expect, it } from 'vitest';
import { bindConditionalFieldsGlob, bindConditionalFieldsMapping } from './conditional-fields';
import { makeTextControl, makeYesNoGroup } from './form-controls';

const makeForm = () =>
  new FormGroup({
    hasChildren: makeYesNoGroup(),
    filed: new FormControl<boolean | null>(null),
    asked: makeTextControl(),
  });

it('asks only with the answer that calls for it, from the start and at every change', () => {
  const form = makeForm();
  const { hasChildren, filed, asked } = form.controls;
  const on = (controlingFieldName: string, displayCondition: boolean) => ({
    controlConditionalFieldsMappingSet: [{ controlingFieldName, conditionalFieldName: 'asked', displayCondition }],
  });
  bindConditionalFieldsMapping(on('hasChildren', true), form, false);
  expect(asked.enabled).toBe(false);

  const [subscription] = bindConditionalFieldsMapping(on('hasChildren', true), form);
  const states = [true, false, null, true].map((yesNo) => {
    hasChildren.setValue({ yesNo });
    return asked.enabled;
  });
  expect(states).toEqual([true, false, false, true]);
  subscription!.unsubscribe();
  hasChildren.setValue({ yesNo: false });
  expect(form.value).toHaveProperty('asked');

  bindConditionalFieldsMapping(on('filed', false), form, false);
  expect(asked.enabled).toBe(false);
  filed.setValue(false);
  bindConditionalFieldsMapping(on('filed', false), form, false);
  expect(asked.enabled).toBe(true);
});

it('decides by a condition over several answers', () => {
  const form = makeForm();
  const { hasChildren, filed, asked } = form.controls;
  const fields = (names: string[]) => ({
    controlConditionalFieldsGlobSet: [
      {
        controlingFieldNameSet: names,
        conditionalFieldName: 'asked',
        displayCondition: () => hasChildren.value.yesNo === true && filed.value === true,
      },
    ],
  });
  expect(bindConditionalFieldsGlob(fields(['hasChildren', 'filed']), form)).toHaveLength(2);
  hasChildren.setValue({ yesNo: true });
  expect(asked.enabled).toBe(false);
  filed.setValue(true);
  expect(asked.enabled).toBe(true);
  expect(() => bindConditionalFieldsGlob(fields(['none']), form)).toThrow('formControl is undefined');
});
