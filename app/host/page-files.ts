import { extname, join, normalize, sep } from 'node:path';
import { log } from './log';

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
