/**
 * Runs when no mouse button is held any more. Pressing one leaves the field before; a message that appears then would
 * move the button away from under the pointer, and the click would be lost.
 */
export function afterPress(action: () => void): void {
  if (document.querySelector(':active')) addEventListener('pointerup', () => setTimeout(action), { once: true });
  else action();
}
