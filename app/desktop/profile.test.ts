import { existsSync, lstatSync, mkdirSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { hostname, tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { prepareProfile } from './profile';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'pwk-profile-'));
});
afterEach(() => {
  rmSync(folder, { recursive: true });
  vi.unstubAllEnvs();
});

/** On Windows the browser locks its folder in another way, and there are no snaps. */
const itHasLinks = it.skipIf(process.platform === 'win32');

itHasLinks.each([
  ['the computer under its former name', 'former-name-12', false],
  ['a browser that may still run', `${hostname()}-12`, true],
])('leaves a lock of %s: %s', (_, owner, stays) => {
  const lock = join(folder, 'SingletonLock');
  symlinkSync(owner, lock);
  prepareProfile('/usr/bin/chromium', folder);
  expect(lstatSync(lock, { throwIfNoEntry: false }) !== undefined).toBe(stays);
});

it.each(['Sessions', 'Sessions_Encrypted'])('removes what was typed before %s was forbidden', (name) => {
  const sessions = join(folder, 'Default', name);
  mkdirSync(sessions, { recursive: true });
  prepareProfile('/usr/bin/chromium', folder);
  expect(lstatSync(sessions).isFile()).toBe(true);
});

itHasLinks('lies where a browser from a snap may write', () => {
  vi.stubEnv('HOME', folder);
  const profile = prepareProfile('/snap/bin/chromium', '/home/ana/.config/app/browser');
  expect(profile).toBe(join(folder, 'snap/chromium/common/home/ana/.config/app/browser'));
  expect(existsSync(profile)).toBe(true);
});
