import { ChangeDetectionStrategy, Component, computed, input, linkedSignal, output } from '@angular/core';
import type { OverlayValue } from './box-value-map';
import type { OverlayRect } from './overlay-rect';
import { fitOverlayText, measureOverlayTextWidth, overlayFontFamily } from './overlay-text';

/** The inner space before the text, in points. */
const indent = 1.125;

/** An editable line of text over a box of the form, as large as it fits. */
@Component({
  selector: 'floating-input',
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './floating-input.html',
  styleUrl: './overlays.css',
})
export class FloatingInput {
  readonly coordinate = input.required<OverlayRect>();
  readonly label = input<string>();
  readonly value = input<OverlayValue>();
  readonly changed = output<string>();

  protected readonly fontFamily = overlayFontFamily;
  protected readonly text = linkedSignal(() => {
    const value = this.value();
    return typeof value === 'boolean' ? '' : String(value ?? '');
  });
  protected readonly width = computed(() => this.coordinate().right - this.coordinate().left - 2);
  protected readonly height = computed(() => this.coordinate().bottom - this.coordinate().top);
  /** In whole pixels: else the browser takes its own, which cuts the second accent off an "Ấ". */
  protected readonly lineHeight = computed(() => Math.round((this.height() * 4) / 3));
  protected readonly size = computed(() => fitOverlayText(this.text(), this.width(), this.height()));
  /** A text that needs the whole width gets it. */
  protected readonly padding = computed(() => {
    const room = this.width() - measureOverlayTextWidth(this.text(), this.size());
    return Math.max(0, Math.min(indent, room));
  });

  protected edit(text: string): void {
    this.changed.emit(text);
    this.text.set(text);
  }
}
