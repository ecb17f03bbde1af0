import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** The scripts that the built page names itself; later steps load theirs when they are needed. */
export function rows() {
  const page = readFileSync('dist/app/pwk/index.html', 'utf8');
  const scripts = new Set([...page.matchAll(/(?:src|href)="([^"]+\.js)"/g)].map(([, name]) => name));
  const size = [...scripts].reduce((sum, name) => sum + gzipSync(readFileSync(`dist/app/pwk/${name}`)).length, 0);
  const what = 'script of the main page at start, compressed';
  return [{ what, measured: `${Math.round(size / 1000)} KB`, target: '500 KB' }];
}
