import { readdirSync } from 'node:fs';
import { join, parse, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'esbuild';
import { buildWhatIsOutOfDate } from './build.mjs';

/** `npm run bench [SUBJECT]`. Each file in tools/bench measures one subject and exports `rows`, which gives its rows. */
await buildWhatIsOutOfDate(['host-dev', 'page', 'preview']);
const subjects = readdirSync('tools/bench').filter((file) => file.includes(process.argv[2] ?? ''));
const table = [];
for (const file of subjects) {
  const outfile = join('.cache', 'bench', `${parse(file).name}.mjs`);
  const entryPoints = [join('tools/bench', file)];
  await build({ entryPoints, outfile, bundle: true, platform: 'node', format: 'esm', packages: 'external' });
  const { rows } = await import(pathToFileURL(resolve(outfile)).href);
  table.push(...(await quietly(rows)));
}
console.table(Object.fromEntries(table.map(({ what, ...row }) => [what, row])));
process.exit(0);

/** The modules of the page note their steps on the console. */
async function quietly(work) {
  const { log } = console;
  console.log = () => undefined;
  try {
    return await work();
  } finally {
    console.log = log;
  }
}
