const openers = 'a, [aria-expanded], [aria-haspopup], [popovertarget]';

/**
 * Many people double-click everything. The second click must not open a window once more, nor close what the first has
 * opened: on the same button, or on the dark space around a new dialog.
 */
export function ignoreSecondClicks(): void {
  const ignore = (event: MouseEvent) => {
    const target = event.target as Element;
    if (event.detail < 2 || !(target.closest(openers) || target.matches('ngb-modal-window'))) return;
    event.preventDefault();
    event.stopPropagation();
  };
  document.addEventListener('click', ignore, { capture: true });
}
