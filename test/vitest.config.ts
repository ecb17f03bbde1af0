import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** Else the end would wait for them. */
const longest = [
  ...['whole-road', 'every-page', 'double-clicks', 'saving', 'wizard', 'card-kit', 'release'],
  ...['personal-cards', 'summaries', 'document-checklist'],
];

class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isNamed = (name: string) => (file: TestSpecification) => file.moduleId.includes(name);
    return [...new Set([...longest.flatMap((name) => files.filter(isNamed(name))), ...files])];
  }
}

/** The tests that start the built application. */
export default defineConfig({
  test: {
    include: ['test/**/*.test.ts'],
    environment: 'node',
    isolate: false,
    silent: 'passed-only',
    globalSetup: 'test/support/build.ts',
    sequence: { sequencer: LongestFirst },
    testTimeout: 180_000,
    hookTimeout: 180_000,
    expect: { poll: { timeout: 60_000 } },
  },
});
