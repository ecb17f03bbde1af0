import { spawn } from 'node:child_process';

const allowed = ['http:', 'https:', 'mailto:'];

/** Opens a web or mail address with the system's own program; any other address is refused. */
export function openExternal(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, href } = new URL(address);
  if (!allowed.includes(protocol)) return false;
  const openers: Partial<Record<NodeJS.Platform, [string, ...string[]]>> = {
    win32: ['rundll32', 'url.dll,FileProtocolHandler'],
    darwin: ['open'],
  };
  const [program, ...args] = openers[process.platform] ?? ['xdg-open'];
  spawn(program, [...args, href], { stdio: 'ignore', detached: true })
    .on('error', (error) => console.error('no program opens', protocol, error.message))
    .unref();
  return true;
}
