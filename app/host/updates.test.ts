import { EventEmitter } from 'node:events';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { MessageBox } from '../desktop/dialogs';
import type { System } from '../desktop/system/by-system';
import type { UpdateClient } from '../desktop/update-client';
import { Updates } from './updates';

class FakeClient extends EventEmitter {
  checks = 0;
  downloads = 0;
  setFeed = vi.fn();
  checkForUpdates = async () => void this.checks++;
  downloadUpdate = async () => void this.downloads++;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function start({ system = 'linux' as System, override = undefined as string | undefined, pressed = 0 } = {}) {
  const client = new FakeClient();
  const notices: MessageBox[] = [];
  const seen = { client, notices, enabled: [] as boolean[], restarts: 0 };
  const updates = new Updates({
    client: client as unknown as UpdateClient,
    system,
    override,
    logFile: '',
    isReady: () => true,
    enableMenuItem: (enabled) => seen.enabled.push(enabled),
    ask: async (box) => {
      notices.push(box);
      return pressed;
    },
    restartWithUpdate: () => seen.restarts++,
  });
  updates.start();
  updates.firstCheck();
  return seen;
}

it('offers the first update five seconds after its download, and installs it only when the user agrees', async () => {
  for (const pressed of [0, 1]) {
    const seen = start({ pressed });
    seen.client.emit('update-available');
    expect(seen.client.downloads).toBe(1);
    seen.client.emit('update-downloaded');
    await vi.advanceTimersByTimeAsync(4999);
    expect(seen.notices).toEqual([]);
    await vi.advanceTimersByTimeAsync(31);
    expect(seen.notices[0]?.detail).toMatch(/saved automatically\. You can also update later from the File menu\.$/);
    expect(seen.enabled.at(-1)).toBe(true);
    expect(seen.restarts).toBe(pressed);
    await vi.advanceTimersByTimeAsync(3_600_000);
    expect(seen.client.checks).toBe(1);
  }
});

it.each([
  ['every ten minutes', {}, 599_000, 601_000],
  ['every 30 seconds with an override', { override: 'x' }, 29_000, 31_000],
])('checks again %s after nothing was found or a failure', async (_, options, before, after) => {
  const { client, notices } = start(options);
  client.emit('update-not-available');
  await vi.advanceTimersByTimeAsync(before);
  expect(client.checks).toBe(1);
  await vi.advanceTimersByTimeAsync(after - before);
  expect(client.checks).toBe(2);
  client.emit('error', new Error('offline'));
  await vi.advanceTimersByTimeAsync(after);
  expect(client.checks).toBe(3);
  client.emit('update-downloaded');
  await vi.advanceTimersByTimeAsync(30);
  expect(notices.map(({ detail }) => detail.includes('saved automatically'))).toEqual([false]);
});

it('never checks again on macOS', async () => {
  const { client } = start({ system: 'mac' });
  client.emit('update-not-available');
  await vi.advanceTimersByTimeAsync(3_600_000);
  expect(client.checks).toBe(1);
});
