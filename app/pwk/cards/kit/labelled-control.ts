import { Directive, input } from '@angular/core';

let count = 0;

/** What every control of a card has. Help placed directly inside the control stands beside its label. */
@Directive()
export abstract class LabelledControl {
  readonly label = input('');
  readonly hint = input('');
  readonly id = `control-${++count}`;
}
