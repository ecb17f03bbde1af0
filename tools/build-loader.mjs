/** Builds the chat/help loader for the maker's server and tells the digest that the page asks of it. */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { installPackages } from './prepare.mjs';

installPackages();
const { build } = await import('esbuild');

const outfile = 'dist/chat-help/helmet';
await build({ entryPoints: ['app/pwk/chat-help/loader.ts'], outfile, bundle: true, minify: true, target: 'es2022' });
const digest = createHash('sha384').update(readFileSync(outfile)).digest('base64');
console.log(`${outfile}\nsha384-${digest}`);
