import { afterAll, vi } from 'vitest';

/** The store tells the console of every save: too much for a test runner's ears. Warnings and errors stay. */
console.log = () => undefined;

/** The next file runs in the same process. */
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
