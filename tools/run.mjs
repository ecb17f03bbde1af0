import { installPackages } from './prepare.mjs';

/** `node tools/run.mjs FILE.ts [arguments]` runs a TypeScript file of this project, or one that uses its modules. */
installPackages();
const { importTypeScript } = await import('./import-typescript.mjs');
process.argv.splice(1, 1);
await importTypeScript(process.argv[1]);
