import { release } from 'node:os';

export type System = 'windows' | 'mac' | 'linux';

/** The system that runs the application; a relative of Linux counts as Linux. */
export function thisSystem(): System {
  if (process.platform === 'win32') return 'windows';
  return process.platform === 'darwin' ? 'mac' : 'linux';
}

/** Where the systems differ, their three answers stand side by side. */
export function bySystem<Answer>(answers: Readonly<Record<System, Answer>>): Answer {
  return answers[thisSystem()];
}

/** For the maker's records, such as "win32 10.0.19045". */
export const systemRelease = `${process.platform} ${release()}`;

/** Which builds run here, such as "win32-x64". */
export const buildTarget = `${process.platform}-${process.arch}`;
