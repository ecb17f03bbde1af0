import { it } from 'vitest';

/** The tests run on Linux, the host that they start on Windows. */
const underWine = process.env['WINEPREFIX'] !== undefined;

/** For what is seen with a stand-in for one of Linux' own programs. */
export const itOnLinux = it.runIf(process.platform === 'linux' && !underWine);

/** For what is seen with a stand-in for the programs that open addresses on Linux, which Wine uses too. */
export const itOnLinuxOrWine = it.runIf(process.platform === 'linux');

/** For what needs a start file that stays as long as the application. */
export const itNotOnWindows = it.skipIf(process.platform === 'win32' || underWine);
