import { createHash } from 'node:crypto';
import { connect, createServer, type Server } from 'node:net';
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/**
 * Lets one process at a time have a folder. True for the first; a second one calls the first one's `onSecond` and gets
 * false.
 */
export async function takeSingleInstanceLock(folder: string, onSecond: () => void): Promise<boolean> {
  const address = addressFor(folder);
  if (await listen(address, onSecond)) return true;
  if (await knock(address)) return false;
  if (process.platform === 'darwin') rmSync(address, { force: true });
  return (await listen(address, onSecond)) !== undefined;
}

/** Linux and Windows free such an address when its process ends; on macOS it is a file that can be left behind. */
function addressFor(folder: string): string {
  const name = `single-instance-${createHash('sha256').update(folder).digest('hex').slice(0, 24)}`;
  if (process.platform === 'win32') return `\\\\.\\pipe\\${name}`;
  return process.platform === 'linux' ? `\0${name}` : join(tmpdir(), name);
}

function listen(address: string, onSecond: () => void): Promise<Server | undefined> {
  return new Promise((resolve) => {
    const server = createServer((socket) => {
      socket.on('error', () => undefined).end('here');
      onSecond();
    });
    server.unref().once('error', () => resolve(undefined));
    server.listen(address, () => resolve(server));
  });
}

function knock(address: string): Promise<boolean> {
  return new Promise((resolve) => {
    const socket = connect(address);
    socket.once('error', () => resolve(false)).once('data', () => resolve(true));
  });
}
