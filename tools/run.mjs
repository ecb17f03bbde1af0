import { spawnSync } from 'node:child_process';
import { join, parse } from 'node:path';
import { build } from 'esbuild';

/** `node tools/run.mjs FILE.ts [arguments]` runs a TypeScript file of this project, or one that uses its modules. */
const [, , file, ...rest] = process.argv;
const outfile = join('.cache', 'run', `${parse(file).name}-${process.pid}.mjs`);
await build({ entryPoints: [file], outfile, bundle: true, platform: 'node', format: 'esm', packages: 'external' });
process.exit(spawnSync(process.execPath, [outfile, ...rest], { stdio: 'inherit' }).status ?? 1);
