import { randomUUID } from 'node:crypto';
import { rmSync } from 'node:fs';
import { parse, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'esbuild';

/** Runs a TypeScript file with all that it needs of the application, and gives what it exports. */
export async function importTypeScript(file) {
  const outfile = resolve('.cache', 'run', `${parse(file).name}-${randomUUID()}.mjs`);
  await build({ entryPoints: [file], outfile, bundle: true, platform: 'node', format: 'esm', packages: 'external' });
  try {
    return await import(pathToFileURL(outfile).href);
  } finally {
    rmSync(outfile);
  }
}
