import type { AbstractControl } from '@angular/forms';
import type { AddressGroup } from './form-controls';

/** Fields that may stay empty together: what they ask for, they ask once something stands in one of `begins`. */
export function askOnceBegun(fields: readonly AbstractControl[], begins = fields): void {
  const isBegun = () => begins.some(({ value }) => !!value);
  const checkAll = () => {
    for (const field of fields) field.updateValueAndValidity({ emitEvent: false });
  };
  for (const field of fields) {
    const { validator } = field;
    field.setValidators((control) => (isBegun() ? (validator?.(control) ?? null) : null));
  }
  for (const field of begins) field.valueChanges.subscribe(checkAll);
  checkAll();
}

/** The same for an address, and for what is asked about it. */
export function askOnceAddressBegun({ controls }: AddressGroup, ...about: AbstractControl[]): void {
  const { addressTypeDropdown: _, usPlaceType: _us, foreignPlaceType: _foreign, ...typed } = controls;
  askOnceBegun([...Object.values(controls), ...about], Object.values(typed));
}
