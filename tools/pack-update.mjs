import { execFileSync } from 'node:child_process';
import { createHash, sign } from 'node:crypto';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

/** Makes the files of an update feed from a built application, signed with an Ed25519 private key (PEM). */
export function packUpdate({ application, version, privateKey, feed }) {
  const staged = mkdtempSync(join(tmpdir(), 'pwk-update-'));
  cpSync(application, staged, { recursive: true });
  cpSync('node_modules/playwright-core', join(staged, 'node_modules/playwright-core'), { recursive: true });
  mkdirSync(feed, { recursive: true });
  const file = `petitionworks-${version}.tar.gz`;
  execFileSync('tar', ['-czf', join(feed, file), '-C', staged, '.']);
  rmSync(staged, { recursive: true });
  const sha256 = createHash('sha256')
    .update(readFileSync(join(feed, file)))
    .digest('hex');
  const manifest = JSON.stringify({ version, file, sha256 });
  writeFileSync(join(feed, 'latest.json'), manifest);
  writeFileSync(join(feed, 'latest.json.sig'), sign(null, Buffer.from(manifest), privateKey).toString('base64'));
}

/** `node tools/pack-update.mjs KEY.pem FEED_FOLDER`, after `npm start` has built the release. */
if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const [, , key, feed] = process.argv;
  const { version } = JSON.parse(readFileSync('package.json', 'utf8'));
  packUpdate({ application: 'dist/app', version, privateKey: readFileSync(key, 'utf8'), feed });
}
