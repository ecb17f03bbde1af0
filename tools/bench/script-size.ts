import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** The scripts that the built page names; each card loads its own. */
export function rows() {
  const page = readFileSync('dist/app/pwk/index.html', 'utf8');
  let size = 0;
  for (const [, name] of page.matchAll(/(?:src|href)="([^"]+\.js)"/g)) {
    size += gzipSync(readFileSync(`dist/app/pwk/${name}`)).length;
  }
  const what = 'script of the main page at start, compressed';
  return [{ what, measured: `${Math.round(size / 1000)} KB`, target: '200 KB' }];
}
