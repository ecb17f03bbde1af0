import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** The scripts that the built page names itself, and those that they cannot do without; each card loads its own. */
export function rows() {
  const page = readFileSync('dist/app/pwk/index.html', 'utf8');
  const scripts = new Set([...page.matchAll(/(?:src|href)="([^"]+\.js)"/g)].map(([, name]) => name!));
  let size = 0;
  for (const name of scripts) {
    const script = readFileSync(`dist/app/pwk/${name}`);
    size += gzipSync(script).length;
    for (const [, needed] of script.toString().matchAll(/(?:from|import)"\.\/([^"]+\.js)"/g)) scripts.add(needed!);
  }
  const what = 'script of the main page at start, compressed';
  return [{ what, measured: `${Math.round(size / 1000)} KB`, target: '200 KB' }];
}
