import { join } from 'node:path';
import { readFileSync } from 'node:fs';
import { replaceFile, usualMode } from '../desktop/replace-file';
import { documentsFolder } from '../desktop/system/folders';
import type { Host } from './host';

/** Lets the user save a copy of one of the downloadable documents. */
export async function downloadAsset({ desktop, userData }: Host, name: string): Promise<void> {
  const fileName = lastPathPiece(name);
  const document = readFileSync(join(userData.assetsDir, fileName));
  const path = await desktop.dialogs.saveFile({ defaultPath: join(await documentsFolder(), 'assets', fileName) });
  if (path !== undefined) replaceFile(path, document, usualMode);
}

/** What follows the last slash of either kind. */
export function lastPathPiece(name: string): string {
  const piece = name.split(/[/\\]/).at(-1) ?? '';
  if (['', '.', '..'].includes(piece)) throw new Error(`"${name}" names no document`);
  return piece;
}
