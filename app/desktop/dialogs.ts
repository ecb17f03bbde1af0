import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import type { BrowserPage } from './browser-page';
import type { Question } from './page/dialog';
import script from './page/dialog?script';
import { askSystemForFile } from './system/file-dialog';
import { documentsFolder } from './system/folders';
import type { DesktopWindow } from './window';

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
  /** A saved file gets the first extension. */
  readonly filter?: { readonly name: string; readonly extensions: readonly string[] };
}

/**
 * Message boxes stand over the page of their window. Files are asked for with the system's own dialog; where there is
 * none, or nobody could see it, a small window asks for the path.
 */
export class Dialogs {
  constructor(
    private readonly headless: boolean,
    private readonly newPage: (width: number, height: number) => Promise<BrowserPage>,
  ) {}

  /** The place of the pressed button. */
  async message(window: DesktopWindow | undefined, box: MessageBox): Promise<number> {
    return Number((window && (await askOver(window.page, { box }))) ?? 0);
  }

  openFile(dialog: FileDialog): Promise<string | undefined> {
    return this.askForFile(false, dialog);
  }

  /** The name gets its ending if need be. The user has agreed to replace a file that is there already. */
  async saveFile(dialog: FileDialog): Promise<string | undefined> {
    const path = await this.askForFile(true, dialog);
    const ending = dialog.filter ? `.${dialog.filter.extensions[0]}` : '';
    if (path === undefined || path.toLowerCase().endsWith(ending)) return path;
    const complete = path + ending;
    return existsSync(complete) ? this.saveFile({ ...dialog, defaultPath: complete }) : complete;
  }

  private async askForFile(saves: boolean, dialog: FileDialog): Promise<string | undefined> {
    const file = { ...dialog, defaultPath: resolve(await documentsFolder(), dialog.defaultPath) };
    const answer = this.headless ? 'no such dialog' : await askSystemForFile(saves, file);
    return answer === 'no such dialog' ? this.askInWindow(saves, file) : answer.path;
  }

  private async askInWindow(saves: boolean, file: FileDialog): Promise<string | undefined> {
    const page = await this.newPage(600, 330);
    try {
      await page.navigate(`data:text/html,<!doctype html><title>${saves ? 'Save File' : 'Open File'}</title>`);
      let path = file.defaultPath;
      for (let note = ''; ;) {
        const answer = await askOver(page, { file: { ...file, defaultPath: path }, saves, note });
        const chosen = answer === undefined ? undefined : resolve(await documentsFolder(), answer);
        const agreed = saves ? note !== '' && chosen === path : true;
        if (chosen === undefined || (existsSync(chosen) ? agreed : saves)) return chosen;
        path = chosen;
        note = saves
          ? 'This file exists already. Save again to replace it.'
          : 'There is no such file. Please check its name and folder.';
      }
    } finally {
      await page.close();
    }
  }
}

/** None too when the page goes away under the question, or its window is closed. */
async function askOver(page: BrowserPage, question: Question): Promise<string | undefined> {
  const asking = `(() => { ${script}\nreturn script.ask(${JSON.stringify(question)}); })()`;
  const answer = page.evaluate(asking).catch(() => undefined) as Promise<string | undefined>;
  return Promise.race([answer, page.end]);
}
