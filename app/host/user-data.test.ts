import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { unpackExportFile } from './export-file';
import { UserDataStore } from './user-data';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'pwk-user-data-'));
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => {
  rmSync(folder, { recursive: true });
  vi.restoreAllMocks();
});

it('refreshes the packaged documents at every start, as far as it can, and leaves the others', () => {
  const store = new UserDataStore(join(folder, 'new', 'data'), 'app/userData/assets');
  store.initializeUserDataDir();
  const [logo, own] = [join(store.assetsDir, 'pwk-logo-32x32.png'), join(store.assetsDir, 'own.txt')];
  const inTheWay = join(store.assetsDir, 'pwk-logo-128x128.png');
  rmSync(inTheWay);
  mkdirSync(inTheWay);
  writeFileSync(logo, 'changed');
  writeFileSync(own, 'mine');
  store.initializeUserDataDir();
  expect(readFileSync(logo)).toEqual(readFileSync('app/userData/assets/pwk-logo-32x32.png'));
  expect(readFileSync(own, 'utf8')).toBe('mine');
});

it('takes an empty export for a new run, and leaves the data alone when a file cannot be read', () => {
  const store = new UserDataStore(folder, 'app/userData/assets');
  store.initializeUserDataDir();
  store.initializeDataStorageFile();
  const exported = join(folder, 'empty.pwk');
  expect(store.exportDataFile(exported)).toBe(true);
  writeFileSync(store.dataStorageFile, 'answers');
  expect(store.importDataFile(join(folder, 'none.pwk'))).toBe(false);
  store.setDataStorageFile(join(folder, 'none.bin'));
  expect(readFileSync(store.dataStorageFile, 'utf8')).toBe('answers');
  expect(store.importDataFile(exported)).toBe(true);
  expect(readFileSync(store.dataStorageFile, 'utf8')).toBe('');
  expect(existsSync(`${store.dataStorageFile}.new`)).toBe(false);
});

it('exports the newest answers also while there is no room for them here', () => {
  const store = new UserDataStore(folder, 'app/userData/assets');
  mkdirSync(join(store.dataStorageFile, 'in the way'), { recursive: true });
  expect(() => store.writeTextFile(store.dataStorageFile, 'newest')).toThrow();
  const exported = join(folder, 'a.pwk');
  expect(store.exportDataFile(exported)).toBe(true);
  expect(unpackExportFile(readFileSync(exported, 'utf8'))).toBe('newest');

  rmSync(store.dataStorageFile, { recursive: true });
  store.writeTextFile(store.dataStorageFile, 'newer');
  expect(store.unwritten).toBeUndefined();
});
