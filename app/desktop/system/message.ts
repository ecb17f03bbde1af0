import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bySystem } from './by-system';
import { appleScript, frontOwner, powershell, run } from './run';

/** Shows an error in a window of the system's own, where the application has none; returns when the user has read it. */
export async function showSystemMessage(title: string, text: string): Promise<void> {
  await bySystem({ windows: showOnWindows, mac: showOnMac, linux: showOnLinux })(title, text);
}

async function showOnWindows(title: string, text: string): Promise<void> {
  const script = `${frontOwner}
    [void][Windows.Forms.MessageBox]::Show($owner, $env:MESSAGE_TEXT, $env:MESSAGE_TITLE, 'OK', 'Error')`;
  const { failure } = await powershell(script, { MESSAGE_TITLE: title, MESSAGE_TEXT: text });
  if (!failure) return;
  // Where scripts are forbidden, everybody still has an editor.
  const note = join(tmpdir(), `${title}.txt`);
  writeFileSync(note, text);
  await run('notepad', [note]);
}

async function showOnMac(title: string, text: string): Promise<void> {
  await appleScript(['display alert (item 1 of argv) message (item 2 of argv) as critical'], [title, text]);
}

async function showOnLinux(title: string, text: string): Promise<void> {
  const programs: [string, ...string[]][] = [
    ['zenity', '--error', '--no-markup', '--width=480', `--title=${title}`, `--text=${text}`],
    ['kdialog', '--title', title, '--error', text],
    ['xmessage', '-center', '-buttons', 'OK', '-title', title, text],
  ];
  for (const [program, ...args] of programs) {
    const { failure } = await run(program, args);
    if (failure?.code !== 'ENOENT') return;
  }
}
