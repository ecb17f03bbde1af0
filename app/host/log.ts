import { silenceConsole } from '../desktop/system/console';
import { buildFlags } from './settings';

if (buildFlags.production) silenceConsole();

// Nobody may be reading any more. What cannot be written is then left out, and nothing waits for it.
for (const output of [process.stdout, process.stderr]) {
  output.on('error', () => undefined);
  // Node.js makes writes to a terminal wait; one that was stopped would stop the whole application.
  (output as { _handle?: { setBlocking?(blocks: boolean): void } })._handle?.setBlocking?.(false);
}

/** The host's log goes to the console, each line under the host's name. It never holds what the user entered. */
export function log(...parts: unknown[]): void {
  console.log('pwk:host', ...parts);
}

export function logError(...parts: unknown[]): void {
  console.error('pwk:host', ...parts);
}
