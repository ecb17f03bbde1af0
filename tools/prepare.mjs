import { execFileSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';

const installedLock = 'node_modules/.lock-copy';

/** Installs the packages when they are missing or no longer those of the lock file. */
export function installPackages() {
  if (existsSync(installedLock) && readFileSync(installedLock).equals(readFileSync('package-lock.json'))) return;
  console.log('Installing packages ...');
  run('npm', ['ci', '--no-audit', '--no-fund']);
  copyFileSync('package-lock.json', installedLock);
}

/** Makes sure that there is a browser to show the windows; ends with a plain sentence where it cannot. */
export async function provideBrowser() {
  const { importTypeScript } = await import('./import-typescript.mjs');
  const { findBrowser } = await importTypeScript('app/desktop/find-browser.ts');
  if (findBrowser(process.env.PWK_BROWSER)) return;
  if (process.platform === 'linux' && process.getuid() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium ...');
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium']);
    if (findBrowser()) return;
  }
  console.error('PetitionWorks needs Chromium, Google Chrome or Microsoft Edge. Please install one of them.');
  process.exit(1);
}

function run(command, args) {
  execFileSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
}
