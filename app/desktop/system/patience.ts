import { bySystem } from './by-system';

const patience = 1000;
const pause = 20;
/** The files that nobody waits for again until they can be reached: everything else stands still meanwhile. */
const waitedInVain = new Set<string>();

/**
 * Reads, writes or replaces a file. On Windows another program that has it open, such as a virus scanner or a backup, can
 * be in the way; it is gone a moment later.
 */
export function withPatience<Result>(file: string, work: () => Result): Result {
  const insist = () => tryAgain(file, work);
  return bySystem({ windows: insist, mac: work, linux: work })();
}

function tryAgain<Result>(file: string, work: () => Result): Result {
  const end = waitedInVain.has(file) ? 0 : Date.now() + patience;
  for (;;) {
    try {
      const result = work();
      waitedInVain.delete(file);
      return result;
    } catch (error) {
      if (!['EPERM', 'EACCES', 'EBUSY'].includes((error as NodeJS.ErrnoException).code ?? '')) throw error;
      if (Date.now() > end) {
        waitedInVain.add(file);
        throw error;
      }
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, pause);
    }
  }
}
