import { FormControl, Validators, type FormGroup } from '@angular/forms';

/**
 * For a group of boxes of which at least one is to be ticked: adds to the card's form the names of the ticked ones, in
 * the order of the boxes. To be called after the load, as a stored list is never read back.
 */
export function listTickedBoxes(form: FormGroup, boxes: FormGroup): FormControl<string[]> {
  const ticked = () => Object.keys(boxes.value).filter((name) => boxes.value[name] === true);
  const list = new FormControl(ticked(), { nonNullable: true, validators: Validators.required });
  form.addControl('selectedItems2', list);
  boxes.valueChanges.subscribe(() => list.setValue(ticked()));
  return list;
}
