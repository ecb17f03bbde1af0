import { spawnSync } from 'node:child_process';

const steps = [
  ['prettier', '--check', '--log-level', 'warn', '--cache', '--cache-location', '.cache/prettier', '.'],
  ['eslint', '--cache', '--cache-location', '.cache/eslint', '.'],
  ['tsc', '--noEmit'],
  ['vitest', 'run', '--passWithNoTests'],
];
for (const [command, ...args] of steps) {
  const { status } = spawnSync('npx', [command, ...args], { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
