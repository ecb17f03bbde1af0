import type { Page } from 'playwright-core';
import type { RunningApplication } from './application';

/** All that a form or letter says, its boxes and the pages out of sight included. */
export async function readPaper(preview: Page): Promise<string> {
  await preview.locator('.page').first().waitFor();
  const boxes = await preview
    .getByRole('textbox')
    .evaluateAll((all) => all.map((box) => (box as HTMLInputElement).value));
  return boxes.join('') + (await preview.locator('body').textContent());
}

/** Presses the button of a preview and answers the dialog that follows. */
export async function saveAsPdf(
  app: RunningApplication,
  preview: Page,
  formName: string,
  button: 'Save' | 'Cancel',
  path?: string,
): Promise<void> {
  await preview.getByRole('button', { name: 'Save as PDF' }).click();
  await app.answerDialog(`Save Form ${formName}.pdf`, button, path);
  await preview.locator('button[aria-busy="false"]').waitFor();
}
