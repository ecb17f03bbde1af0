const doubleClickTime = 500;
/** Pressed again and again on purpose, to reach another year. */
const steppers = '.ngb-dp-arrow-btn';

let last = { x: 0, y: 0, detail: 0, time: -Infinity, seenAt: 0 };

/**
 * Many people double-click everything, or keep a key down for long. One press acts once: the second must not tick or untick
 * an answer, add or delete an entry, open a window once more, nor act on what has come to stand there meanwhile.
 */
export function ignoreRepeatedPresses(): void {
  document.addEventListener('click', ignoreSecondClick, { capture: true });
  document.addEventListener('keydown', ignoreHeldEnter, { capture: true });
}

function ignoreSecondClick(event: MouseEvent): void {
  const isByKeyboardOrScript = event.detail === 0;
  if (isByKeyboardOrScript || (event.target as Element).closest(steppers)) return;
  if (isRepeated(event)) {
    event.preventDefault();
    event.stopPropagation();
    return;
  }
  const press = {
    x: event.clientX,
    y: event.clientY,
    detail: event.detail,
    time: event.timeStamp,
    seenAt: Infinity,
  };
  last = press;
  requestAnimationFrame(() => setTimeout(() => (press.seenAt = performance.now())));
}

/** A slow computer counts two single clicks: there the second is one that came before the first one's effect was seen. */
function isRepeated({ clientX, clientY, detail, timeStamp }: MouseEvent): boolean {
  const isPassedOnByLabel = timeStamp === last.time && detail === last.detail;
  if (isPassedOnByLabel || Math.hypot(clientX - last.x, clientY - last.y) > 5) return false;
  return timeStamp < last.seenAt || (detail > 1 && timeStamp - last.time < doubleClickTime);
}

function ignoreHeldEnter(event: KeyboardEvent): void {
  const writesLines = event.target instanceof HTMLTextAreaElement;
  if (event.key === 'Enter' && event.repeat && !writesLines) event.preventDefault();
}
