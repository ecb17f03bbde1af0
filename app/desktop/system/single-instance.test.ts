import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, it, vi } from 'vitest';
import { takeSingleInstanceLock } from './single-instance';

const folder = mkdtempSync(join(tmpdir(), 'pwk-instance-'));
const { platform } = process;
/** It has no such files. */
const onWindows = platform === 'win32';
afterEach(() => {
  Object.defineProperty(process, 'platform', { value: platform });
  rmSync(folder, { recursive: true, force: true });
});

const ways: [name: string, system: string, folder: string][] = [
  ['as this system does', platform, folder],
  ['as a Mac does', 'darwin', folder],
  ['as a Mac does where the usual address is too long', 'darwin', join(folder, 'ễ'.repeat(60))],
];
it.each(onWindows ? ways.slice(0, 1) : ways)('gives a folder to one at a time %s', async (_, system, wanted) => {
  Object.defineProperty(process, 'platform', { value: system });
  const onSecond = vi.fn(() => true);
  const lock = await takeSingleInstanceLock(wanted, onSecond);
  expect(await takeSingleInstanceLock(wanted, onSecond)).toBeUndefined();
  expect(onSecond).toHaveBeenCalled();
  lock?.close();
  const next = await takeSingleInstanceLock(wanted, onSecond);
  expect(next).toBeDefined();
  next?.close();
});

it.skipIf(onWindows)('takes over what a crash leaves behind on a Mac', async () => {
  Object.defineProperty(process, 'platform', { value: 'darwin' });
  const address = join(folder, 'single-instance');
  (await takeSingleInstanceLock(folder, () => true))?.close();
  const listenAndDie = `require('net').createServer().listen(${JSON.stringify(address)}, () => process.kill(process.pid, 9))`;
  spawnSync(process.execPath, ['-e', listenAndDie]);
  expect(existsSync(address)).toBe(true);
  const lock = await takeSingleInstanceLock(folder, () => true);
  expect(lock).toBeDefined();
  lock?.close();
});

it.skipIf(onWindows)('goes on when the one before it ends without an answer', async () => {
  Object.defineProperty(process, 'platform', { value: 'darwin' });
  mkdirSync(folder, { recursive: true });
  const ending = createServer((socket) => {
    socket.destroy();
    ending.close();
  });
  await once(ending.listen(join(folder, 'single-instance')), 'listening');
  const lock = await takeSingleInstanceLock(folder, () => true);
  expect(lock).toBeDefined();
  lock?.close();
});
