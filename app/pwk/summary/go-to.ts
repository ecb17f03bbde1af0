/** Shows the element and takes the keyboard there. */
export function goTo(id: string | null): void {
  const element = document.getElementById(id ?? '');
  element?.scrollIntoView();
  element?.focus({ preventScroll: true });
}

/** For a link within the page. */
export function jumpTo(click: Event, id: string): void {
  click.preventDefault();
  goTo(id);
}
