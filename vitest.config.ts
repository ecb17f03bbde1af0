import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['app/**/*.test.ts', 'tools/**/*.test.ts'],
    environment: 'node',
    silent: 'passed-only',
    setupFiles: ['@angular/compiler'],
  },
});
