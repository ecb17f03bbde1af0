const openers = 'a, [aria-expanded], [aria-haspopup], [popovertarget]';

/**
 * Many people double-click everything, or keep a key down for long. That must not open a window once more, nor close what
 * was just opened: on the same button, on the dark space around a new dialog, or on the button that has the focus by then.
 */
export function ignoreRepeatedPresses(): void {
  document.addEventListener('click', ignoreSecondClick, { capture: true });
  document.addEventListener('keydown', ignoreHeldEnter, { capture: true });
}

function ignoreSecondClick(event: MouseEvent): void {
  const target = event.target as Element;
  if (event.detail < 2 || !(target.closest(openers) || target.matches('ngb-modal-window'))) return;
  event.preventDefault();
  event.stopPropagation();
}

function ignoreHeldEnter(event: KeyboardEvent): void {
  const writesLines = event.target instanceof HTMLTextAreaElement;
  if (event.key === 'Enter' && event.repeat && !writesLines) event.preventDefault();
}
