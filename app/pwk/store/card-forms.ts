import type { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import type { CardStashEntry } from '../model/stored-card';

/** Tells the messages of a card that the couple has edited it before. Disabled, so that it is no part of the answers. */
const editedMarker = 'dirtyOnLoad';

export type MakeControl = (value: boolean) => AbstractControl;
export type MakeListItem = (list: string) => AbstractControl | void;

/** Cards that the store fills in before the couple opens them. */
const alwaysLoaded = new Set([
  'LegalNameComponent',
  'SponsorLegalNameComponent',
  'ENotificationComponent',
  'SponsorENotificationComponent',
  'BasicInfoComponent',
  'PwkSurveyComponent',
]);

export function fillForm(
  form: FormGroup,
  componentName: string,
  { payload, dirty }: CardStashEntry,
  makeListItem: MakeListItem,
  makeControl: MakeControl,
): void {
  if (!dirty && !alwaysLoaded.has(componentName)) return;
  if (dirty) {
    const marker = makeControl(true);
    marker.disable();
    form.addControl(editedMarker, marker);
  }
  if (!payload) return;

  for (const [name, stored] of Object.entries(payload)) {
    const control = form.controls[name];
    if (Array.isArray(stored) && control && isList(control)) {
      growList(control, stored.length, () => makeListItem(name));
    }
  }
  form.patchValue(payload);
  markFieldsDirty(form);
}

export function readForm(form: FormGroup): CardStashEntry {
  // A list that was emptied has no field left to be marked as edited.
  return { payload: form.value, dirty: form.dirty || form.controls[editedMarker]?.value === true };
}

function growList(list: FormArray, length: number, makeItem: () => AbstractControl | void): void {
  while (list.length < length) {
    const item = makeItem();
    if (!item) return;
    list.push(item);
  }
}

function markFieldsDirty(control: AbstractControl): void {
  if (!hasControls(control)) return control.markAsDirty();
  for (const child of Object.values(control.controls)) markFieldsDirty(child);
}

const hasControls = (control: AbstractControl): control is FormGroup | FormArray => 'controls' in control;
const isList = (control: AbstractControl): control is FormArray =>
  hasControls(control) && Array.isArray(control.controls);
