import { afterRenderEffect, Component, ElementRef, input, viewChild } from '@angular/core';
import { LogInFooterComponent } from '../cards/kit/log-in-footer';
import { settlePage } from '../cards/kit/page-turn';

/**
 * The card around every page before step 1. Buttons marked `back` and `next` stand below its content. Whenever the
 * heading changes, reading and the keyboard begin there again.
 */
@Component({
  selector: 'first-run-page',
  imports: [LogInFooterComponent],
  template: `
    <main class="card">
      <div class="card-body card-body-whole-card-intro">
        @if (picture()) {
          <img [src]="picture()" alt="" />
        }
        <h1 #title id="card-heading" tabindex="-1">{{ heading() }} <ng-content select="i" /></h1>
        @if (lead()) {
          <p class="lead">{{ lead() }}</p>
        }
        <ng-content />
        <div class="buttons">
          <span><ng-content select="[back]" /></span>
          <ng-content select="[next]" />
        </div>
      </div>
    </main>
    <log-in-footer [footerCentered]="true" />
  `,
  styleUrl: './first-run-page.css',
})
export class FirstRunPageComponent {
  readonly heading = input.required<string>();
  readonly lead = input<string>();
  readonly picture = input<string>();
  private readonly title = viewChild.required<ElementRef<HTMLElement>>('title');

  constructor() {
    afterRenderEffect(() => {
      this.heading();
      settlePage();
      window.scrollTo(0, 0);
      this.title().nativeElement.focus({ preventScroll: true });
    });
  }
}
