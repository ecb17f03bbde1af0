import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildHost } from './build-host.mjs';
import { end } from './end.mjs';
import { officialFormsFolder } from './official-blank.mjs';

const shared = [
  ...['package.json', 'package-lock.json', 'tsconfig.json', 'angular.json'],
  ...['app/common', 'app/bridge', 'app/pwk/wizard/environment.ts'],
];
const host = [
  ...shared,
  'tools/build-host.mjs',
  'app/main.ts',
  'app/host',
  'app/desktop',
  'app/userData',
  // An import is read as the page reads its data.
  'app/pwk/store',
  'app/pwk/model',
];
const page = [...shared, 'app/pwk'];
const preview = [...shared, 'app/print-preview'];

/** A release's own keys and addresses stay out of the code: this variable names a JSON file that holds them. */
const settingsFile = process.env.PWK_HOST_SETTINGS;
export const settings = settingsFile ? readSettings(settingsFile) : {};

function readSettings(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    return end(`PWK_HOST_SETTINGS must name a JSON file with the settings of the release: ${error.message}`);
  }
}

/** What can be built, each with the files that it is made from. */
const targets = {
  host: { sources: settingsFile ? [...host, settingsFile] : host, build: () => buildHost({ settings }) },
  'host-dev': { sources: host, build: () => buildHost({ development: true }) },
  page: { sources: page, build: () => buildPage('production') },
  'page-dev': { sources: page, build: () => buildPage('development') },
  preview: { sources: preview, build: () => ng('print-preview') },
  // The build of the preview empties its folder.
  'form pages': { sources: [officialFormsFolder, 'dist/stamps/preview'], build: copyOfficialForms },
  sample: {
    sources: ['app/pwk/model', 'app/pwk/store', 'tools/sample.ts'],
    build: () => run('tools/run.mjs', 'tools/sample.ts'),
  },
};

/** Builds those of the named targets whose files have changed since. The official forms may still be on their way. */
export async function buildWhatIsOutOfDate(names, formsOnTheirWay) {
  await Promise.all([...names.map(bringUpToDate), formsOnTheirWay]);
  if (names.includes('preview')) await bringUpToDate('form pages');
}

async function bringUpToDate(name) {
  const { sources, build } = targets[name];
  const stamp = join('dist', 'stamps', name);
  const state = stateOf(sources);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === state) return;
  console.log(`Building ${name} ...`);
  await build();
  mkdirSync(join('dist', 'stamps'), { recursive: true });
  writeFileSync(stamp, state);
}

function copyOfficialForms() {
  const pages = 'dist/app/print-preview/pages';
  rmSync(pages, { recursive: true, force: true });
  if (existsSync(officialFormsFolder)) cpSync(officialFormsFolder, pages, { recursive: true });
}

function buildPage(configuration) {
  const definitions = {
    PWK_DEVELOPMENT_BUILD: configuration === 'development',
    PWK_MADE_ON: `'${new Date().toISOString().slice(0, 10)}'`,
  };
  const define = Object.entries(definitions).map(([name, value]) => `--define=${name}=${value}`);
  return ng('pwk', '--configuration', configuration, ...define);
}

function ng(project, ...options) {
  return run('node_modules/@angular/cli/bin/ng.js', 'build', project, ...options, '--progress=false');
}

/** Shows what a program says only when it fails. */
function run(...args) {
  return new Promise((resolve, reject) => {
    const output = [];
    const program = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'pipe'] });
    program.stdout.on('data', (data) => output.push(data));
    program.stderr.on('data', (data) => output.push(data));
    program.on('exit', (code) => {
      if (code === 0) return resolve();
      reject(new Error(`${args.join(' ')} failed:\n${Buffer.concat(output)}`));
    });
  });
}

function stateOf(sources) {
  const hash = createHash('sha256');
  const add = (path) => {
    const { mtimeMs, size } = statSync(path);
    hash.update(`${path} ${mtimeMs} ${size}\n`);
  };
  for (const source of sources.filter(existsSync)) {
    if (!statSync(source).isDirectory()) add(source);
    else {
      for (const entry of readdirSync(source, { recursive: true, withFileTypes: true })) {
        if (entry.isFile()) add(join(entry.parentPath, entry.name));
      }
    }
  }
  return hash.digest('hex');
}
