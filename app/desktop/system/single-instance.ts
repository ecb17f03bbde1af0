import { createHash } from 'node:crypto';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bySystem } from './by-system';

/**
 * Lets one process at a time have a folder. The first gets the server that holds it, to close when it gives the folder
 * up; a second one gets none, and the first one's `onSecond` is called. When that says false, the first is about to end,
 * and the second one waits for it.
 */
export async function takeSingleInstanceLock(folder: string, onSecond: () => boolean): Promise<Server | undefined> {
  const name = `single-instance-${createHash('sha256').update(folder).digest('hex').slice(0, 24)}`;
  // Linux and Windows free such an address when its process ends; on a Mac it is a file that can be left behind.
  const { address, leftBehind } = bySystem({
    windows: () => ({ address: `\\\\.\\pipe\\${name}`, leftBehind: false }),
    mac: () => ({ address: addressOnMac(folder, name), leftBehind: true }),
    linux: () => ({ address: `\0${name}`, leftBehind: false }),
  })();
  if (await knock(address)) return undefined;
  const lock = await listen(address, onSecond);
  // Another one may have been quicker.
  if (lock ?? (await knock(address))) return lock;
  if (leftBehind) rmSync(address, { force: true });
  return listen(address, onSecond);
}

/** Beside what it guards: the system sweeps its folder for temporary files, but only there any path is short enough. */
function addressOnMac(folder: string, name: string): string {
  const longest = 103;
  const address = join(folder, 'single-instance');
  if (Buffer.byteLength(address) > longest) return join(tmpdir(), name);
  mkdirSync(folder, { recursive: true });
  return address;
}

function listen(address: string, onSecond: () => boolean): Promise<Server | undefined> {
  return new Promise((resolve) => {
    const server = createServer((socket) => {
      socket.on('error', () => undefined);
      if (onSecond()) socket.end('here');
    });
    server.unref().once('error', () => resolve(undefined));
    server.listen(address, () => resolve(server));
  });
}

function knock(address: string): Promise<boolean> {
  return new Promise((resolve) => {
    const socket = connect(address).on('error', () => undefined);
    // One that ends hangs up without an answer.
    socket.once('data', () => resolve(true)).once('close', () => resolve(false));
  });
}
