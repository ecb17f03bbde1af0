import { execFile, type PromiseWithChild } from 'node:child_process';
import { promisify } from 'node:util';

interface Outcome {
  /** None when the program ended well; a number when it started. */
  readonly failure?: { readonly code?: number | string | null };
  /** Without the end of its last line. */
  readonly output: string;
  readonly complaint: string;
}

interface RunOptions {
  readonly folder?: string;
  readonly variables?: NodeJS.ProcessEnv;
  /** Without the black window that Windows gives such a program. */
  readonly hidesConsole?: boolean;
}

/**
 * Runs a program of the system to its end, or to that of this application. Values go to it as arguments or variables,
 * never as commands.
 */
export async function run(program: string, args: readonly string[], options: RunOptions = {}): Promise<Outcome> {
  const { folder: cwd, variables, hidesConsole: windowsHide } = options;
  let running: PromiseWithChild<{ stdout: string; stderr: string }> | undefined;
  const close = () => running?.child.kill();
  process.once('exit', close);
  try {
    // Windows refuses a program that its administrator forbids at once, not by an event.
    running = promisify(execFile)(program, args, { cwd, env: { ...process.env, ...variables }, windowsHide });
    const { stdout, stderr } = await running;
    return { output: lineOf(stdout), complaint: stderr };
  } catch (error) {
    const { code, stdout = '', stderr = '' } = error as { code?: number | string; stdout?: string; stderr?: string };
    return { failure: { code }, output: lineOf(stdout), complaint: stderr };
  } finally {
    process.off('exit', close);
  }
}

const lineOf = (output: string) => output.replace(/\r?\n$/, '');

/** Fails at the first error, also where Windows allows its scripts only a part of what they can do. */
export function powershell(script: string, variables?: NodeJS.ProcessEnv): Promise<Outcome> {
  const start = `
    [Console]::OutputEncoding = [Text.Encoding]::UTF8
    $ErrorActionPreference = 'Stop'`;
  const args = ['-NoProfile', '-STA', '-Command', `${start}\n${script}`];
  return run('powershell', args, { variables, hidesConsole: true });
}

/**
 * For `powershell`: a window that nobody sees and that keeps those it owns before all others. Windows hides the first one
 * of a program that was started without a console, so it is shown twice.
 */
export const frontOwner = `
    Add-Type -AssemblyName System.Windows.Forms
    $owner = New-Object System.Windows.Forms.Form
    $owner.TopMost = $true
    $owner.ShowInTaskbar = $false
    $owner.FormBorderStyle = 'None'
    $owner.Opacity = 0
    $owner.StartPosition = 'CenterScreen'
    $owner.Show()
    $owner.Hide()
    $owner.Show()
    $owner.Activate()`;

/** Each line with `argv` at hand, before all other windows. */
export function appleScript(lines: readonly string[], args: readonly string[]): Promise<Outcome> {
  const toFront = ['try', 'tell me to activate', 'end try'];
  const script = ['on run argv', ...toFront, ...lines, 'end run'];
  return run('osascript', [...script.flatMap((line) => ['-e', line]), ...args]);
}
