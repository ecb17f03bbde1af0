import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { formSourceOf } from '../common/forms/form-sources';
import type { AdditionalInfoRecord } from '../common/print-messages';
import { AdditionalInfoPages } from './additional-info-pages';
import { FormBanner, WorkingCopyBanner } from './banners';
import type { BoxValueMap } from './box-value-map';
import { FormPage } from './form-page';
import type { FormPageSet } from './form-page-sets';

/** All pages of one filled form. */
@Component({
  selector: 'form-page-set',
  imports: [AdditionalInfoPages, FormBanner, FormPage, WorkingCopyBanner],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './form-page-set.html',
})
export class FormPageSetView {
  readonly set = input.required<FormPageSet>();
  readonly bvm = input<BoxValueMap>();
  readonly name = input<string>();
  readonly alienNumber = input<string | null>();
  readonly additionalInfos = input<readonly AdditionalInfoRecord[]>([]);

  protected readonly pageNumbers = computed(() => formSourceOf(this.set().form.id).pages.map((_, index) => index + 1));
}
