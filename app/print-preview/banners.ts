import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { officialBlank } from '../common/outside-sites';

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

/** Stands above a form that has pages drawn by us, and tells what to file instead. */
@Component({
  selector: 'working-copy-banner',
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './working-copy-banner.html',
  styleUrl: './banners.css',
})
export class WorkingCopyBanner {
  readonly formNamePretty = input.required<string>();
  /** The numbers of these pages; empty when the whole form is drawn. */
  readonly pages = input.required<readonly number[]>();

  protected readonly blank = computed(() => officialBlank(this.formNamePretty()));
  protected readonly what = computed(() => {
    const pages = this.pages().map(String);
    if (pages.length === 0) return 'this form';
    return `${pages.length === 1 ? 'page' : 'pages'} ${new Intl.ListFormat('en').format(pages)}`;
  });
}
