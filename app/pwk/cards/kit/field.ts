import { booleanAttribute, Component, computed, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { ControlLabelComponent, LabelledControl } from './labelled-control';
import { MyValidatorDirective } from './my-validator';
import { toChoices, type Choice } from './choice';

/** A question that is answered with a text or, given `options`, from a drop-down list. */
@Component({
  selector: 'field',
  imports: [ControlLabelComponent, MyValidatorDirective, ReactiveFormsModule],
  templateUrl: './field.html',
  host: { class: 'question' },
})
export class FieldComponent extends LabelledControl {
  readonly control = input.required<FormControl<string | null>>();
  readonly options = input<readonly (string | Choice)[]>();
  /** Offered while the answer is typed, which may be another. */
  readonly suggestions = input<readonly string[]>([]);
  readonly choices = computed(() => toChoices(this.options() ?? []));

  readonly listId = `${this.id}-list`;

  readonly type = input<'text' | 'email' | 'tel'>('text');
  /** What the browser may fill in by itself, such as "postal-code". */
  readonly autocomplete = input('off');
  readonly placeholder = input('');
  /** Fixed texts before and after the answer, such as "A -" and "pounds". */
  readonly prefix = input('');
  readonly unit = input('');
  /** For an answer of several lines. */
  readonly long = input(false, { transform: booleanAttribute });
  /** For an answer of a few characters. */
  readonly short = input(false, { transform: booleanAttribute });
}
