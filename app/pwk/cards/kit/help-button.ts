import { afterEveryRender, Directive, ElementRef, inject } from '@angular/core';

/** For assistive tools each help button is named after the words behind which it stands, and they are without it. */
@Directive({ selector: 'button.help' })
export class HelpButtonDirective {
  private readonly button = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    afterEveryRender(() => this.name());
  }

  private name(): void {
    const help = this.button.parentElement!;
    const textOf = (element: Element) => element.textContent.replace(help.textContent, '').trim();
    setLabel(this.button, `Help: ${textOf(help.previousElementSibling ?? help.parentElement!)}`);
    const title = help.closest('h1, h2, h3, legend, label');
    if (!title) return;
    const owner =
      title instanceof HTMLLabelElement ? title.control : title.matches('legend') ? title.parentElement : title;
    if (owner) setLabel(owner, textOf(title));
  }
}

function setLabel(element: Element, label: string): void {
  if (element.ariaLabel !== label) element.ariaLabel = label;
}
