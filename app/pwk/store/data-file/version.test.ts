import { expect, test } from 'vitest';
import { parseVersion, versionCompare } from './version';

test('the last three numbers of a text are its version', () => {
  expect(parseVersion('build-2.10.3')).toEqual({ major: 2, minor: 10, patch: 3 });
  expect(parseVersion('10.1.2.3')).toEqual({ major: 1, minor: 2, patch: 3 });
  expect(parseVersion('1.2.3-beta')).toBeNull();
  expect(parseVersion('1.2')).toBeNull();
});

test('versions compare as numbers, part by part', () => {
  expect(versionCompare('1.18.4', '1.18.33')).toBe(-1);
  expect(versionCompare('2.0.0', '1.99.99')).toBe(1);
  expect(versionCompare('1.7.0', 'build-1.7.0')).toBe(0);
  expect(() => versionCompare('', '1.6.11')).toThrow('should be proper version strings');
});
