import { cpSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'esbuild';

/** Gives `import text from './file?script'` the bundled module as text that defines `script`, its exports. */
const pageScripts = {
  name: 'page-scripts',
  setup(host) {
    host.onResolve({ filter: /\?script$/ }, ({ path, resolveDir }) => ({
      path: `${join(resolveDir, path.slice(0, -'?script'.length))}.ts`,
      namespace: 'page-script',
    }));
    host.onLoad({ filter: /.*/, namespace: 'page-script' }, async ({ path }) => {
      const result = await build({
        entryPoints: [path],
        bundle: true,
        write: false,
        metafile: true,
        format: 'iife',
        globalName: 'script',
        platform: 'browser',
        target: 'es2022',
        minify: true,
        loader: { '.css': 'text' },
      });
      return { contents: result.outputFiles[0].text, loader: 'text' };
    });
  },
};

/**
 * Builds the host into a folder: `main.mjs`, or `main-dev.mjs` for development. `settings` differ from the defaults of
 * app/host/settings.ts.
 */
export async function buildHost({ folder = 'dist/app', development = false, settings = {} } = {}) {
  await build({
    entryPoints: ['app/main.ts'],
    outfile: join(folder, development ? 'main-dev.mjs' : 'main.mjs'),
    bundle: true,
    platform: 'node',
    format: 'esm',
    target: 'node20',
    define: { PWK_DEVELOPMENT_BUILD: String(development), PWK_HOST_SETTINGS: JSON.stringify(settings) },
    plugins: [pageScripts],
    logLevel: 'warning',
  });
  await build({
    entryPoints: ['app/blanks/main.ts'],
    outfile: join(folder, 'take-blanks.mjs'),
    bundle: true,
    platform: 'node',
    format: 'esm',
    target: 'node20',
    packages: 'external',
    logLevel: 'warning',
  });
  cpSync('app/userData', join(folder, 'userData'), { recursive: true });
}
