import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, provideBrowser } from './prepare.mjs';

/** `npm run bench [SUBJECT]`. Each file in tools/bench measures one subject and exports `rows`, which gives its rows. */
installPackages();
await provideBrowser();
const { buildWhatIsOutOfDate } = await import('./build.mjs');
const { importTypeScript } = await import('./import-typescript.mjs');
await buildWhatIsOutOfDate(['host-dev', 'page', 'preview']);
const subjects = readdirSync('tools/bench').filter((file) => file.includes(process.argv[2] ?? ''));
const table = [];
for (const file of subjects) {
  const { rows } = await importTypeScript(join('tools/bench', file));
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
