import { posix, win32 } from 'node:path';
import { expect, it } from 'vitest';
import { joinPath } from './join-path';

it.each([
  ['/home/ana/.config/PetitionWorks', 'backup', 'backup-2025-03-07-09-data.bin'],
  ['/data/', '/a//b/', './c', '..', 'd'],
  ['a', '..', '..', 'b'],
  ['/', '..', 'x'],
  ['', ''],
])('joins %j like the system', (...pieces) => {
  expect(joinPath('/', pieces)).toBe(posix.join(...pieces));
});

it.each([
  ['C:\\Users\\Ana\\AppData', 'data.bin'],
  ['C:\\Users\\Ana', '..\\Bo/x', 'y'],
  ['\\\\server\\share\\ana', '..', 'data.bin'],
])('joins %j like Windows', (...pieces) => {
  expect(joinPath('\\', pieces)).toBe(win32.join(...pieces));
});
