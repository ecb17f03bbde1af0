import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { askSystemForFile, type SystemAnswer } from './file-dialog';
import { showSystemMessage } from './message';

const { platform } = process;
let programs: string;
beforeEach(() => {
  programs = mkdtempSync(join(tmpdir(), 'pwk-programs-'));
  vi.stubEnv('PATH', programs);
});
afterEach(() => {
  Object.defineProperty(process, 'platform', { value: platform });
  vi.unstubAllEnvs();
  rmSync(programs, { recursive: true });
});

/** A program of the system. */
function standIn(name: string, script: string): void {
  writeFileSync(join(programs, name), `#!/bin/sh\n${script}`, { mode: 0o755 });
}

const cancelled = { path: undefined };
const none = 'no such dialog';

// Windows does not start the stand-ins.
describe.skipIf(platform === 'win32')('with the programs of each system', () => {
  it.each<[system: string, outcome: string, program: string, script: string, answer: SystemAnswer]>([
    [
      'win32',
      'names a file',
      'powershell',
      String.raw`printf 'C:\\Łucja\\a.pdf'`,
      { path: String.raw`C:\Łucja\a.pdf` },
    ],
    ['win32', 'is cancelled', 'powershell', 'exit 0', cancelled],
    ['win32', 'may not be shown', 'powershell', 'echo "Cannot create type." >&2; exit 1', none],
    ['darwin', 'names a file', 'osascript', 'echo "/Users/ana/a b.pdf"', { path: '/Users/ana/a b.pdf' }],
    ['darwin', 'is cancelled', 'osascript', 'echo "execution error: User canceled. (-128)" >&2; exit 1', cancelled],
    ['darwin', 'may not be shown', 'osascript', 'echo "execution error: Not allowed. (-1743)" >&2; exit 1', none],
    ['linux', 'names a file', 'zenity', 'echo "/home/ana/a b.pdf"', { path: '/home/ana/a b.pdf' }],
    ['linux', 'is cancelled', 'zenity', 'exit 1', cancelled],
    ['linux', 'has no screen', 'zenity', 'echo "cannot open display:" >&2; exit 1', none],
    ['linux', 'is not installed', 'kdialog', 'exit 0', none],
  ])('a file dialog of %s that %s', async (system, _, program, script, answer) => {
    standIn(program, script);
    Object.defineProperty(process, 'platform', { value: system });
    expect(await askSystemForFile(true, { defaultPath: join(tmpdir(), 'a.pdf') })).toEqual(answer);
  });

  it.each([
    ['win32', ['powershell', 'exit 1'], ['notepad', 'read -r text <"$1"; echo "$text"']],
    ['darwin', ['osascript', 'for text; do :; done; echo "$text"']],
    ['linux', ['kdialog', 'echo "$4"']],
  ])('a message of %s reaches the user', async (system, ...scripts) => {
    const shown = join(programs, 'shown');
    for (const [program, script] of scripts) standIn(program!, `exec >"${shown}"\n${script}`);
    Object.defineProperty(process, 'platform', { value: system });
    await showSystemMessage('PetitionWorks', 'Łucja, please read this.\n');
    expect(readFileSync(shown, 'utf8').trim()).toBe('Łucja, please read this.');
  });
});
