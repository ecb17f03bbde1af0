import { ChangeDetectionStrategy, Component } from '@angular/core';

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
