import { bySystem } from './by-system';
import { run } from './run';

/** Where the system's own programs are. On Windows, another `tar` may know no zip files. */
const systemFolders = bySystem({
  windows: `${process.env['SYSTEMROOT']}\\System32`,
  mac: '/usr/bin:/bin',
  linux: '/usr/bin:/bin',
});

/**
 * Unpacks an archive into the folder where it lies, without its own outermost folders. `tar` is told nothing of the path:
 * on Windows it understands no letters outside the system's code page.
 */
export async function unpackHere(folder: string, archive: string, outermost: number): Promise<void> {
  const args = ['-xf', archive, `--strip-components=${outermost}`];
  const how = { folder, variables: { PATH: systemFolders }, hidesConsole: true };
  const { failure, complaint } = await run('tar', args, how);
  if (failure) throw new Error(`the archive cannot be unpacked: ${complaint || failure.code}`);
}
