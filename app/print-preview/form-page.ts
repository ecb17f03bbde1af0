import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { DomSanitizer } from '@angular/platform-browser';
import type { FormId } from '../common/form-registry';
import { drawPage } from '../common/forms/draw-page';
import { formSourceOf } from '../common/forms/form-sources';
import { boxLabels } from './box-labels';
import type { BoxValueMap, OverlayValue } from './box-value-map';
import { FauxCheckbox } from './faux-checkbox';
import { FloatingInput } from './floating-input';
import { officialPicture } from './official-picture';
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

  private readonly sanitizer = inject(DomSanitizer);
  protected readonly picture = computed(() => officialPicture(this.formName(), this.pageNum()));
  protected readonly drawing = computed(() =>
    this.sanitizer.bypassSecurityTrustHtml(drawPage(formSourceOf(this.formName()), this.pageNum())),
  );
  protected readonly rects = computed(() => overlayRects(this.formName(), this.pageNum()));
  protected readonly labels = computed(() => boxLabels(this.formName(), this.pageNum()));

  protected valueOf(boxID: number): OverlayValue | undefined {
    return this.bvm()?.getValue(this.formName(), this.pageNum(), boxID);
  }

  protected store(boxID: number, value: OverlayValue): void {
    this.bvm()?.setValue(this.formName(), this.pageNum(), boxID, value);
  }
}
