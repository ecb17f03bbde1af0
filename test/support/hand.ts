import type { Locator } from 'playwright-core';

/** What a couple works with. */
export type Hand = 'mouse' | 'keyboard';

export function press(control: Locator, key: 'Enter' | 'Space', hand: Hand): Promise<void> {
  return hand === 'mouse' ? control.click() : control.press(key);
}
