import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  input,
  linkedSignal,
  output,
  TemplateRef,
  viewChildren,
} from '@angular/core';
import { packPages } from './pack-pages';

/** Letter pages made of blocks: lays all of them out once to learn their heights, then deals them out to pages. */
@Component({
  selector: 'paged-blocks',
  imports: [NgTemplateOutlet],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './paged-blocks.html',
  host: { '[style.--text-size.pt]': 'textSize()' },
})
export class PagedBlocks<T> {
  readonly blocks = input.required<readonly T[]>();
  readonly block = input.required<TemplateRef<{ $implicit: T; index: number }>>();
  /** Stands on every page; its context is the page's number from 1. */
  readonly header = input<TemplateRef<{ $implicit: number }>>();
  /** Space on every side of a page, in points. */
  readonly padding = input.required<number>();
  readonly wholePoints = input(false);
  /** In points. */
  readonly textSize = input(11);
  /** Which blocks stand on each page. */
  readonly packed = output<number[][]>();

  protected readonly pages = linkedSignal<unknown, number[][] | undefined>({
    source: () => [this.blocks(), this.textSize()],
    computation: () => undefined,
  });
  private readonly measured = viewChildren<ElementRef<HTMLElement>>('measured');

  constructor() {
    afterRenderEffect({
      earlyRead: () => {
        if (this.pages() || this.measured().length === 0) return;
        const heights = this.measured().map(({ nativeElement }) => this.inPoints(nativeElement));
        const pages = packPages(heights, 792 - 2 * this.padding());
        this.pages.set(pages);
        this.packed.emit(pages);
      },
    });
  }

  private inPoints(element: HTMLElement): number {
    const points = element.getBoundingClientRect().height * 0.75;
    return this.wholePoints() ? Math.ceil(points) : points;
  }
}
