import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const installedLock = 'node_modules/.lock-copy';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
const [oldestNode] = /[\d.]+/.exec(JSON.parse(readFileSync('package.json', 'utf8')).engines.node);
if (process.versions.node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
  end(`PetitionWorks needs Node.js ${oldestNode} or newer. This is ${process.versions.node}.`);
}

/** Installs the packages when they are missing or no longer those of the lock file. */
export function installPackages() {
  if (existsSync(installedLock) && readFileSync(installedLock).equals(readFileSync('package-lock.json'))) return;
  console.log('Installing packages ...');
  if (!run('npm', 'ci', '--no-audit', '--no-fund')) end('The packages could not be installed.');
  copyFileSync('package-lock.json', installedLock);
}

/** Makes sure that there is a browser to show the windows; ends with a plain sentence where it cannot. */
export async function provideBrowser() {
  const { importTypeScript } = await import('./import-typescript.mjs');
  const { findBrowser } = await importTypeScript('app/desktop/system/find-browser.ts');
  const named = process.env.PWK_BROWSER;
  if (findBrowser(named)) return;
  if (named) end(`PWK_BROWSER must name the browser's program with its whole path. There is none at ${named}.`);
  if (process.platform === 'linux' && process.getuid() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium ...');
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium');
    if (findBrowser()) return;
  }
  end('PetitionWorks needs Chromium, Google Chrome or Microsoft Edge. Please install one of them.');
}

function run(command, ...args) {
  return spawnSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' }).status === 0;
}

function end(sentence) {
  console.error(sentence);
  process.exit(1);
}
