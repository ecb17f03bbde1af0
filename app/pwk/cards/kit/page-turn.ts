/** Nobody has read a new page sooner, and nobody notices it. */
const settlingTime = 200;

/**
 * Until the next page stands, nothing takes a click, and a computer that needs long for it shows that it works. Resolves
 * when the window shows so: what follows may keep the page busy.
 */
export async function startPageTurn(): Promise<true> {
  const { classList } = document.documentElement;
  if (classList.contains('turning')) return true;
  classList.add('turning');
  await new Promise((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    // A hidden window is not drawn.
    setTimeout(resolve, 100);
  });
  return true;
}

/** Something else has come to stand under the pointer. A click that was meant for what was there before does nothing. */
export function settlePage(): void {
  const { documentElement } = document;
  documentElement.classList.remove('turning');
  // Its time begins when it is first drawn. Nothing is drawn for it until it is over.
  const timing = { delay: settlingTime, fill: 'backwards' } as const;
  documentElement.animate({ visibility: ['visible', 'visible'] }, { pseudoElement: '::after', ...timing });
}
