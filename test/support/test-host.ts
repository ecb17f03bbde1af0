import { cpSync } from 'node:fs';
import { buildHost } from '../../tools/build-host.mjs';

/** The host with two small pages in place of the real ones, for tests of what it promises to any page. */
export const testHost = 'dist/test-host/main-dev.mjs';

export async function buildTestHost(folder: string, development = true, settings = {}): Promise<void> {
  await buildHost({ folder, development, settings });
  cpSync('test/pages', folder, { recursive: true });
}
