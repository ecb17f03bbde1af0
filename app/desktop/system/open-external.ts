import { spawn } from 'node:child_process';
import { bySystem } from './by-system';

const allowed = ['http:', 'https:', 'mailto:'];

/** Opens a web or mail address with the system's own program; any other address is refused. */
export function openExternal(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, href } = new URL(address);
  if (!allowed.includes(protocol)) return false;
  start(
    ...bySystem<[string, string[]]>({
      windows: ['rundll32', ['url.dll,FileProtocolHandler', href]],
      mac: ['open', [href]],
      linux: ['xdg-open', [href]],
    }),
  );
  return true;
}

/**
 * Opens what the user wanted of the browser itself, which this application holds. A Mac knows only one copy of a program
 * and sends that one whatever is opened with it, so it is told to start another, which finds the user's own windows.
 */
export function openInOwnWindows(browser: string, address: string): void {
  const isWeb = /^https?:/.test(address);
  const [bundle] = browser.split('/Contents/');
  bySystem({
    windows: () => openExternal(address),
    mac: () => start('open', ['-n', '-a', bundle!, ...(isWeb ? ['--args', address] : [])]),
    linux: () => openExternal(address),
  })();
}

function start(program: string, args: readonly string[]): void {
  const complain = ({ message }: Error) => console.error('could not open an address:', message);
  try {
    spawn(program, args, { stdio: 'ignore', detached: true }).on('error', complain).unref();
  } catch (error) {
    complain(error as Error);
  }
}
