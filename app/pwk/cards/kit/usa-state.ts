import { booleanAttribute, Component, input } from '@angular/core';
import { UsStates } from '../../model/us-states';
import type { Choice } from './choice';
import { FieldComponent } from './field';
import type { UsaStateGroup } from './form-controls';

export const usStateChoices: readonly Choice<string>[] = UsStates.map(({ name, abbreviation }) => ({
  value: abbreviation,
  text: name,
}));

@Component({
  selector: 'usa-state',
  imports: [FieldComponent],
  template: `
    <field
      label="State"
      [control]="usaStateForm().controls.usaState"
      [options]="states"
      autocomplete="address-level1"
      [class.inset]="inGreyBox()"
    />
  `,
})
export class UsaStateComponent {
  readonly usaStateForm = input.required<UsaStateGroup>();
  readonly inGreyBox = input(false, { transform: booleanAttribute });
  readonly states = usStateChoices;
}
