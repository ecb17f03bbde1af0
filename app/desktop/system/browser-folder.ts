import { existsSync, readlinkSync, rmSync } from 'node:fs';
import { homedir, hostname } from 'node:os';
import { join } from 'node:path';
import { bySystem } from './by-system';

/** Where the browser may write, for a folder that is wanted. */
export function placeForBrowser(program: string, wanted: string): string {
  return bySystem({
    windows: wanted,
    mac: wanted,
    linux: isSnap(program) ? join(homedir(), 'snap/chromium/common', wanted) : wanted,
  });
}

/** Ubuntu's Chromium, which may write to a folder of its own only; outside /snap a script starts it. */
function isSnap(program: string): boolean {
  return program.startsWith('/snap/') || (program.endsWith('/chromium-browser') && existsSync('/snap/bin/chromium'));
}

/**
 * After a crash the lock of a browser's folder names this computer as it was called then, and the browser takes it for
 * another one.
 */
export function removeForeignLock(folder: string): void {
  const lock = join(folder, 'SingletonLock');
  const remove = () => {
    try {
      if (!readlinkSync(lock).startsWith(`${hostname()}-`)) rmSync(lock);
    } catch {
      // There is none.
    }
  };
  // Windows frees its lock itself.
  bySystem({ windows: () => undefined, mac: remove, linux: remove })();
}
