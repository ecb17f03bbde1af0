import { afterEach, expect, test, vi } from 'vitest';
import { DesktopService } from './desktop-service';
import { PageInMemory } from './page-in-memory';

afterEach(() => vi.useRealTimers());

test.each([
  [new Date(2024, 2, 7, 9, 5), '/user/backup/backup-2024-03-07-09-data.bin'],
  [new Date(2024, 11, 31, 23, 59), '/user/backup/backup-2024-12-31-23-data.bin'],
])('the backup of %s is %s', (now, file) => {
  vi.useFakeTimers({ now });
  expect(new DesktopService(new PageInMemory()).backupFile).toBe(file);
});

test('outside the desktop application there are no files, and messages go nowhere', () => {
  const es = new DesktopService({} as PageInMemory);
  expect([es.dataStorageFile, es.logFile, es.backupFile]).toEqual([undefined, undefined, undefined]);
  void es.sendMessage('print-preview-request', {} as never);
});
