import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, input, linkedSignal } from '@angular/core';
import { letterLabel, type LetterBlock } from './letter-blocks';
import { PagedBlocks } from './paged-blocks';

/** In points. */
const textSizes = [11, 10.5, 10];

@Component({
  selector: 'letter-pages',
  imports: [NgTemplateOutlet, PagedBlocks],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './letter-pages.html',
  styleUrl: './letter-pages.css',
})
export class LetterPages {
  readonly blocks = input.required<readonly LetterBlock[]>();

  protected readonly textSize = linkedSignal({ source: this.blocks, computation: () => textSizes[0]! });

  protected readonly letterLabel = letterLabel;
  protected readonly hyphenated = /(\S{0,15}-\d\S{0,15})/;

  /** A signature without a sentence above it looks lost on its page: slightly smaller text mends that. */
  protected checkLastPage([firstBlock = 0]: readonly number[]): void {
    const lastSentence = this.blocks().length - 5;
    if (firstBlock > lastSentence) this.textSize.update((size) => textSizes[textSizes.indexOf(size) + 1] ?? size);
  }
}
