import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  input,
  linkedSignal,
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
})
export class PagedBlocks<T> {
  readonly blocks = input.required<readonly T[]>();
  readonly block = input.required<TemplateRef<{ $implicit: T; index: number }>>();
  /** Stands on every page; its context is the page's number from 1. */
  readonly header = input<TemplateRef<{ $implicit: number }>>();
  /** Space on every side of a page, in points. */
  readonly padding = input.required<number>();
  readonly wholePoints = input(false);

  protected readonly pages = linkedSignal<readonly T[], number[][] | undefined>({
    source: this.blocks,
    computation: () => undefined,
  });
  private readonly measured = viewChildren<ElementRef<HTMLElement>>('measured');

  constructor() {
    afterRenderEffect({
      earlyRead: () => {
        if (this.pages() || this.measured().length === 0) return;
        const heights = this.measured().map(({ nativeElement }) => this.inPoints(nativeElement));
        this.pages.set(packPages(heights, 792 - 2 * this.padding()));
      },
    });
  }

  private inPoints(element: HTMLElement): number {
    const points = element.getBoundingClientRect().height * 0.75;
    return this.wholePoints() ? Math.ceil(points) : points;
  }
}
