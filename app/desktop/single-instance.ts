import { createHash } from 'node:crypto';
import { connect, createServer, type Server } from 'node:net';
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/**
 * Lets one process at a time have a folder. The first gets the server that holds it, to close when it gives the folder
 * up; a second one gets none, and the first one's `onSecond` is called.
 */
export async function takeSingleInstanceLock(folder: string, onSecond: () => void): Promise<Server | undefined> {
  const address = addressFor(folder);
  const lock = await listen(address, onSecond);
  if (lock ?? (await knock(address))) return lock;
  if (process.platform === 'darwin') rmSync(address, { force: true });
  return listen(address, onSecond);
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
