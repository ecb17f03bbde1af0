import { generateKeyPairSync, sign } from 'node:crypto';
import { afterEach, expect, it, vi } from 'vitest';
import { UpdateClient } from './update-client';

const ours = generateKeyPairSync('ed25519');
const others = generateKeyPairSync('ed25519');
afterEach(() => vi.unstubAllGlobals());

it.each<[string, { version: string; key?: typeof ours; feed?: string }, string]>([
  ['a newer version', { version: '1.10.0' }, 'available'],
  ['the version that runs', { version: '1.9.2' }, 'not available'],
  ['an older version', { version: '1.8.10' }, 'not available'],
  ['a version that is none', { version: 'newest' }, 'not available'],
  ['a version that others signed', { version: '1.10.0', key: others }, 'Error: latest.json is not signed by us'],
  [
    'a feed that anybody on the way could change',
    { version: '1.10.0', feed: 'http://feed.example' },
    'Error: http://feed.example is no safe feed: it must use https',
  ],
])('answers %s', async (_, { version, key = ours, feed = 'https://feed.example' }, answer) => {
  const manifest = Buffer.from(JSON.stringify({ version, file: 'x', sha256: 'x' }));
  vi.stubGlobal('fetch', async (address: URL) => {
    const signs = address.pathname.endsWith('.sig');
    const body = signs ? sign(null, manifest, key.privateKey).toString('base64') : manifest;
    return Object.defineProperty(new Response(body), 'url', { value: address.href });
  });
  const publicKey = ours.publicKey.export({ type: 'spki', format: 'pem' }).toString();
  const client = new UpdateClient({ currentVersion: '1.9.2', publicKey, folder: '', program: '' });
  client.autoDownload = false;
  const answers: string[] = [];
  client.on('update-available', () => answers.push('available'));
  client.on('update-not-available', () => answers.push('not available'));
  client.on('error', (error) => answers.push(String(error)));
  client.setFeed(feed);
  await client.checkForUpdates();
  expect(answers).toEqual([answer]);
});
