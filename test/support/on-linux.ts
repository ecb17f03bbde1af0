import { it } from 'vitest';

/** For what is seen only with a stand-in for one of Linux' own programs. */
export const itOnLinux = it.runIf(process.platform === 'linux');
