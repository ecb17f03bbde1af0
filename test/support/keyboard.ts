import type { Locator, Page } from 'playwright-core';

/** Somebody who uses the keyboard alone. */
export class Keyboard {
  constructor(private readonly page: Page) {}

  async tabTo(target: Locator): Promise<void> {
    await target.waitFor();
    for (let presses = 0; presses < 60; presses++) {
      if (await target.evaluate((element) => element === document.activeElement)) return;
      await this.page.keyboard.press('Tab');
    }
    throw new Error(`the keyboard does not reach ${String(target)}`);
  }

  async press(target: Locator, ...keys: string[]): Promise<void> {
    await this.tabTo(target);
    for (const key of keys) await this.page.keyboard.press(key);
  }

  async type(field: string, text: string): Promise<void> {
    await this.tabTo(this.page.getByLabel(field, { exact: true }).last());
    await this.page.keyboard.type(text);
  }

  question(text: string): Locator {
    return this.page.getByRole('radiogroup', { name: text });
  }

  /** By way of the options before it. */
  async choose(question: string, option: string): Promise<void> {
    const options = this.question(question);
    await this.press(options.getByRole('radio').first(), 'Space');
    while (!(await options.getByLabel(option, { exact: true }).isChecked())) {
      await this.page.keyboard.press('ArrowRight');
    }
  }

  async click(button: string): Promise<void> {
    await this.press(this.page.getByRole('button', { name: button }).last(), 'Enter');
  }
}
