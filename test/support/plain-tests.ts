import { afterAll, vi } from 'vitest';

/** The store tells the console of every save: too much for a test runner's ears. Warnings and errors stay. */
console.log = () => undefined;

/** The next file runs in the same process, and loads its modules anew: none may need what another file has loaded. */
afterAll(() => {
  vi.resetModules();
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
