import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import type { FormId } from '../common/form-registry';
import { workingCopyNotice } from '../common/working-copy';

@Component({
  selector: 'form-banner',
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './form-banner.html',
  styleUrl: './banners.css',
})
export class FormBanner {}

@Component({
  selector: 'cover-letter-banner',
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './cover-letter-banner.html',
  styleUrl: './banners.css',
})
export class CoverLetterBanner {}

/** Stands above a form that is drawn by us, and tells what to file instead. */
@Component({
  selector: 'working-copy-banner',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @if (notice(); as notice) {
      <aside class="banner working-copy">
        <i class="icon copy"></i>
        <p [innerHTML]="notice"></p>
      </aside>
    }
  `,
  styleUrl: './banners.css',
})
export class WorkingCopyBanner {
  readonly formName = input.required<FormId>();
  protected readonly notice = computed(() => workingCopyNotice([this.formName()], window.previewBridge.officialForms));
}
