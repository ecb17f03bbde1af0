import { join } from 'node:path';
import { replaceFile, usualMode } from '../desktop/replace-file';
import { documentsFolder } from '../desktop/system/folders';
import type { DesktopWindow } from '../desktop/window';
import { lastPathPiece } from './download-asset';
import type { Host } from './host';
import { log } from './log';

/** False when the user cancelled. */
export async function saveToPDF({ desktop }: Host, window: DesktopWindow, formName: string): Promise<boolean> {
  log('received saveToPDF');
  const fileName = `${lastPathPiece(formName)}.pdf`;
  const [pdf, documents] = await Promise.all([window.printToPDF(), documentsFolder()]);
  const path = await desktop.dialogs.saveFile({
    title: `Save Form ${fileName}`,
    defaultPath: join(documents, fileName),
    filter: { name: 'PDF (*.pdf)', extensions: ['pdf'] },
  });
  if (path === undefined) return false;
  replaceFile(path, pdf, usualMode);
  return true;
}
