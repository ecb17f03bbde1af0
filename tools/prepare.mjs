import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { end } from './end.mjs';

const installedLock = 'node_modules/.lock-copy';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
const [major, minor] = process.versions.node.split('.').map(Number);
const { node: fittingNode } = JSON.parse(readFileSync('package.json', 'utf8')).engines;
const fits = fittingNode.split(' || ').some((range) => {
  const [, mark, from, since = 0] = /^(\^|>=)(\d+)(?:\.(\d+))?/.exec(range);
  return major === Number(from) ? minor >= since : mark === '>=' && major > from;
});
if (!fits) end(`This is Node.js ${process.versions.node}. Please install the latest from https://nodejs.org.`);

process.on('uncaughtException', (error) => {
  if (/ENOSPC|no space left/i.test(error)) end('The disk is full. Please free some space, then try again.');
  console.error(error);
  process.exit(1);
});

/** Installs the packages when they are missing or no longer those of the lock file. */
export function installPackages() {
  if (existsSync(installedLock) && readFileSync(installedLock).equals(readFileSync('package-lock.json'))) return;
  console.log('Installing packages ...');
  if (!run('npm', 'ci', '--prefer-offline', '--no-audit', '--no-fund'))
    end('The packages could not be installed. Please check the connection to the internet, then try again.');
  copyFileSync('package-lock.json', installedLock);
}

/** The browser that shows the windows; ends with a plain sentence where it cannot. */
export async function provideBrowser() {
  const { importTypeScript } = await import('./import-typescript.mjs');
  const { findBrowser } = await importTypeScript('app/desktop/system/find-browser.ts');
  const named = process.env.PWK_BROWSER;
  const found = findBrowser(named);
  if (found) return found;
  if (named) end(`PWK_BROWSER must name the browser's program with its whole path. There is none at ${named}.`);
  if (process.platform === 'linux' && process.getuid() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium ...');
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium');
    const installed = findBrowser();
    if (installed) return installed;
  }
  end('PetitionWorks needs Chromium, Google Chrome or Microsoft Edge. Please install one of them.');
}

function run(command, ...args) {
  return spawnSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' }).status === 0;
}
