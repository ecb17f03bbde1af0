import { FormArray, type AbstractControl } from '@angular/forms';

/** A list that the couple lengthens and shortens. It knows how an empty item is made and starts with one. */
export class ItemList<Item extends AbstractControl = AbstractControl> extends FormArray<Item> {
  constructor(
    readonly makeItem: () => Item,
    length = 1,
  ) {
    super(Array.from({ length }, makeItem));
  }

  add(): void {
    this.push(this.makeItem());
  }
}
