import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { letterLabel, type LetterBlock } from './letter-blocks';
import { PagedBlocks } from './paged-blocks';

@Component({
  selector: 'letter-pages',
  imports: [NgTemplateOutlet, PagedBlocks],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './letter-pages.html',
  styleUrl: './letter-pages.css',
})
export class LetterPages {
  readonly blocks = input.required<readonly LetterBlock[]>();

  protected readonly letterLabel = letterLabel;
  protected readonly hyphenated = /(\S*-\d\S*)/;
}
