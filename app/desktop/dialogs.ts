import { existsSync, mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import type { Page } from 'playwright-core';
import script from './page/dialog?script';
import { askSystemForFile } from './system-file-dialog';
import { documentsFolder } from './user-data-folder';

export interface MessageBox {
  readonly kind: 'info' | 'warning' | 'error';
  readonly message: string;
  readonly detail: string;
  readonly buttons: readonly string[];
  /** Place of the button that Enter presses; closing the box presses the first. */
  readonly defaultButton: number;
}

export interface FileDialog {
  readonly title?: string;
  /** Relative ones begin in the user's documents. */
  readonly defaultPath: string;
  readonly filter?: { readonly name: string; readonly extension: string };
}

/** What a drawn dialog shows. */
export type DialogRequest = ({ type: 'message' } & MessageBox) | ({ type: 'open' | 'save' } & FileDialog);

/**
 * Message boxes are small windows of the application. Files are asked for with the system's own dialog, and with such a
 * window too where there is none or nobody could see it.
 */
export class Dialogs {
  constructor(
    private readonly headless: boolean,
    private readonly newPage: (width: number, height: number) => Promise<Page>,
  ) {}

  /** The place of the pressed button. */
  async message(box: MessageBox): Promise<number> {
    return Number((await this.draw({ type: 'message', ...box })) ?? 0);
  }

  openFile(dialog: FileDialog): Promise<string | undefined> {
    return this.askForFile('open', dialog);
  }

  /** The user has agreed to replace a file that is there already. */
  async saveFile(dialog: FileDialog): Promise<string | undefined> {
    const path = await this.askForFile('save', dialog);
    if (path !== undefined) mkdirSync(dirname(path), { recursive: true });
    return path;
  }

  private async askForFile(type: 'open' | 'save', dialog: FileDialog): Promise<string | undefined> {
    const request = { ...dialog, defaultPath: resolve(documentsFolder(), dialog.defaultPath) };
    const answer = this.headless ? 'no such dialog' : await askSystemForFile(type === 'save', request);
    if (answer !== 'no such dialog') return answer.path;
    const path = await this.draw({ type, ...request });
    return path === undefined ? undefined : resolve(documentsFolder(), path);
  }

  private async draw(request: DialogRequest): Promise<string | undefined> {
    const page = await this.newPage(560, 260);
    const answer = new Promise<string | undefined>((resolve) => {
      page.on('close', () => resolve(undefined));
      void page.exposeFunction('answer', (value?: string) => resolve(value));
    });
    await page.exposeFunction('fileExists', (path: string) => existsSync(path));
    await page.goto('data:text/html,<!doctype html><html lang="en"></html>');
    await page.evaluate(`(() => { ${script}\nscript.draw(${JSON.stringify(request)}); })()`);
    const value = await answer;
    if (!page.isClosed()) await page.close();
    return value;
  }
}
