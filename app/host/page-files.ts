import { extname, join, normalize, sep } from 'node:path';
import { FileScheme } from '../desktop/scheme';
import { type Host, hostFolder } from './host';
import { log, logError } from './log';

/** Serves the pages in a folder beside the host's own files under a scheme of theirs; `others` knows files elsewhere. */
export function registerPageScheme(
  { desktop }: Host,
  base: string,
  folder: string,
  complaint: string,
  others: (address: string) => string | undefined = () => undefined,
): void {
  const pages = join(hostFolder, folder);
  try {
    desktop.registerScheme(new FileScheme(base, (address) => others(address) ?? pageFile(pages, base, address)));
  } catch (error) {
    logError(complaint, error);
  }
}

/** The file behind an address of a page scheme, or none outside the page's folder. */
export function pageFile(folder: string, base: string, address: string): string | undefined {
  let path: string;
  try {
    path = decodeURIComponent(address.slice(base.length).replace(/[?#].*$/s, ''));
  } catch {
    return undefined;
  }
  const file = normalize(join(folder, path));
  if (file !== normalize(folder) && !file.startsWith(normalize(folder) + sep)) return undefined;
  log('fetching', file);
  return extname(file) ? file : join(folder, 'index.html');
}
