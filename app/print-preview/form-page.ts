import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import type { FormId } from '../common/form-registry';
import { pagePicture } from '../common/page-picture';
import { boxLabels } from './box-labels';
import type { BoxValueMap, OverlayValue } from './box-value-map';
import { FauxCheckbox } from './faux-checkbox';
import { FloatingInput } from './floating-input';
import { overlayRects } from './overlay-rect';

/** One page of a government form: its picture with the answers over it. */
@Component({
  selector: 'form-page',
  imports: [FauxCheckbox, FloatingInput],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './form-page.html',
})
export class FormPage {
  readonly formName = input.required<FormId>();
  readonly pageNum = input.required<number>();
  readonly bvm = input<BoxValueMap>();

  protected readonly background = computed(() => pagePicture(this.formName(), this.pageNum()));
  protected readonly rects = computed(() => overlayRects(this.formName(), this.pageNum()));
  protected readonly labels = computed(() => boxLabels(this.formName(), this.pageNum()));

  protected valueOf(boxID: number): OverlayValue | undefined {
    return this.bvm()?.getValue(this.formName(), this.pageNum(), boxID);
  }

  protected store(boxID: number, value: OverlayValue): void {
    this.bvm()?.setValue(this.formName(), this.pageNum(), boxID, value);
  }
}
