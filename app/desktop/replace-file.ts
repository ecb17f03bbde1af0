import {
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';
import { withPatience } from './system/patience';
import { syncEntries } from './system/sync-folder';

/** For files that the user saves: the system decides who else may open them. */
export const usualMode = 0o666;

/**
 * Replaces a file whole or not at all: whatever happens on the way, the old content or the new one is there. Nobody else
 * may open it, unless `mode` says so.
 */
export function replaceFile(path: string, content: string | Uint8Array, mode = 0o600): void {
  const beside = `${path}.new`;
  mkdirSync(dirname(path), { recursive: true });
  try {
    const file = withPatience(beside, () => openSync(beside, 'w', mode));
    try {
      writeFileSync(file, content);
      fsyncSync(file);
    } finally {
      closeSync(file);
    }
    withPatience(path, () => renameSync(beside, path));
    syncEntries(dirname(path));
  } catch (error) {
    rmSync(beside, { force: true });
    throw error;
  }
}

/** The copy bears the date of the original. There must be no file in its place. */
export function copyFile(from: string, to: string): void {
  if (existsSync(to)) throw new Error(`${to} exists already`);
  replaceFile(
    to,
    withPatience(from, () => readFileSync(from)),
  );
  const { atime, mtime } = statSync(from);
  utimesSync(to, atime, mtime);
}
