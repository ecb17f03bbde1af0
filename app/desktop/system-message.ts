import { execFile } from 'node:child_process';

const macScript = ['on run argv', 'display alert (item 1 of argv) message (item 2 of argv) as critical', 'end run'];
const windowsScript = `
  Add-Type -AssemblyName System.Windows.Forms
  [Windows.Forms.MessageBox]::Show($env:MESSAGE_TEXT, $env:MESSAGE_TITLE, 'OK', 'Error')`;

/** Shows an error in a window of the system's own, where the application has none; returns when the user has read it. */
export async function showSystemMessage(title: string, text: string): Promise<void> {
  switch (process.platform) {
    case 'darwin':
      await run('osascript', [...macScript.flatMap((line) => ['-e', line]), title, text]);
      break;
    case 'win32':
      await run('powershell', ['-NoProfile', '-STA', '-Command', windowsScript], {
        MESSAGE_TITLE: title,
        MESSAGE_TEXT: text,
      });
      break;
    default:
      // Whichever of them is installed.
      await ((await run('zenity', ['--error', '--no-markup', '--width=480', `--title=${title}`, `--text=${text}`])) ||
        (await run('kdialog', ['--title', title, '--error', text])) ||
        (await run('xmessage', ['-center', '-buttons', 'OK', '-title', title, text])));
  }
}

/** False when there is no such program. */
function run(program: string, args: string[], variables: Record<string, string> = {}): Promise<boolean> {
  return new Promise((resolve) => {
    execFile(program, args, { env: { ...process.env, ...variables } }, (error) => resolve(error?.code !== 'ENOENT'));
  });
}
