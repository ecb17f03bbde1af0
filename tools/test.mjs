import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, provideBrowser } from './prepare.mjs';

installPackages();
await provideBrowser();
const { buildWhatIsOutOfDate } = await import('./build.mjs');

const [plain, ...checks] = await Promise.all([
  // More of them would only load the same modules more often, while all else runs.
  runTests('plain', '--maxWorkers=3'),
  run('prettier', '--check', '--log-level', 'warn', '--cache', '--cache-location', '.cache/prettier', '.'),
  run('eslint', '--concurrency=2', '--cache', '--cache-location', '.cache/eslint', '.'),
  run('tsc', '--noEmit'),
  buildWhatIsOutOfDate(['host', 'host-dev', 'page', 'page-dev', 'preview']).then(
    () => true,
    (error) => console.error(error.message),
  ),
]);
if (!checks.every(Boolean)) process.exit(1);

const counts = [plain, await runTests('program', '--config', 'test/vitest.config.ts')];
const sum = (key) => counts.reduce((total, count) => total + count[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(counts.every(({ success }) => success) ? 0 : 1);

function run(command, ...args) {
  return new Promise((resolve) => {
    const child = spawn(join('node_modules', '.bin', command), args, {
      stdio: 'inherit',
      shell: process.platform === 'win32',
    });
    child.on('exit', (code) => resolve(code === 0));
  });
}

async function runTests(name, ...args) {
  const report = `.cache/${name}-tests.json`;
  const success = await run(
    'vitest',
    'run',
    ...args,
    '--reporter=default',
    '--reporter=json',
    `--outputFile=${report}`,
  );
  const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(readFileSync(report, 'utf8'));
  return { success, passed, failed };
}
