import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import type { OverlayValue } from './box-value-map';
import type { OverlayRect } from './overlay-rect';

/** A tick over a box that the form has printed. */
@Component({
  selector: 'faux-checkbox',
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './faux-checkbox.html',
  styleUrl: './overlays.css',
})
export class FauxCheckbox {
  readonly coordinate = input.required<OverlayRect>();
  readonly label = input<string>();
  readonly value = input<OverlayValue>();
  readonly changed = output<boolean>();

  protected readonly ticked = computed(() => Boolean(this.value()));
}
