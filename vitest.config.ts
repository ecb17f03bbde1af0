import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['app/**/*.test.ts', 'tools/**/*.test.ts'],
    environment: 'node',
    isolate: false,
    silent: 'passed-only',
    setupFiles: ['@angular/compiler', './test/support/plain-tests.ts'],
    /** A test that opens a card loads its modules first, which takes long on a busy machine. */
    testTimeout: 30_000,
  },
});
