import { existsSync, mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import type { Page } from 'playwright-core';
import script from './page/dialog?script';
import { systemDialogs } from './system-dialogs';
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
  readonly defaultPath: string;
  readonly filter?: { readonly name: string; readonly extension: string };
}

/** What a drawn dialog gets: a message, or the wish for a file. */
export type DialogRequest = ({ type: 'message' } & MessageBox) | ({ type: 'open' | 'save' } & FileDialog);

export interface DialogSet {
  /** The place of the pressed button. */
  message(box: MessageBox): Promise<number>;
  openFile(dialog: FileDialog): Promise<string | undefined>;
  /** The path has been confirmed when there is a file already. */
  saveFile(dialog: FileDialog): Promise<string | undefined>;
}

/** The system's own dialogs where it has some and there is a screen; otherwise small windows of the application. */
export function chooseDialogs(headless: boolean, newPage: (width: number, height: number) => Promise<Page>): DialogSet {
  return (headless ? undefined : systemDialogs()) ?? new DrawnDialogs(newPage);
}

class DrawnDialogs implements DialogSet {
  constructor(private readonly newPage: (width: number, height: number) => Promise<Page>) {}

  async message(box: MessageBox): Promise<number> {
    return Number((await this.show({ type: 'message', ...box }, 220)) ?? 0);
  }

  openFile(dialog: FileDialog): Promise<string | undefined> {
    return this.showFileDialog('open', dialog);
  }

  async saveFile(dialog: FileDialog): Promise<string | undefined> {
    const path = await this.showFileDialog('save', dialog);
    if (path !== undefined) mkdirSync(dirname(path), { recursive: true });
    return path;
  }

  private async showFileDialog(type: 'open' | 'save', dialog: FileDialog): Promise<string | undefined> {
    const defaultPath = resolve(documentsFolder(), dialog.defaultPath);
    const path = await this.show({ type, ...dialog, defaultPath }, 240);
    return path === undefined ? undefined : resolve(documentsFolder(), path);
  }

  private async show(request: DialogRequest, height: number): Promise<string | undefined> {
    const page = await this.newPage(560, height);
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
