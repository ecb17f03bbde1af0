import { bySystem } from './by-system';

const patience = 1000;
const pause = 20;

/**
 * Reads, writes or replaces a file. On Windows another program that has it open, such as a virus scanner or a backup, can
 * be in the way; it is gone a moment later.
 */
export function withPatience<Result>(work: () => Result): Result {
  return bySystem({ windows: insist, mac: atOnce, linux: atOnce })(work) as Result;
}

const atOnce = (work: () => unknown) => work();

function insist(work: () => unknown): unknown {
  for (const end = Date.now() + patience; ;) {
    try {
      return work();
    } catch (error) {
      const inTheWay = ['EPERM', 'EACCES', 'EBUSY'].includes((error as NodeJS.ErrnoException).code ?? '');
      if (!inTheWay || Date.now() > end) throw error;
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, pause);
    }
  }
}
