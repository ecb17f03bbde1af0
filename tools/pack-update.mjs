import { execFileSync } from 'node:child_process';
import { createHash, sign } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

/** Makes the files of an update feed from a built application, signed with an Ed25519 private key (PEM). */
export function packUpdate({ application, version, privateKey, feed }) {
  mkdirSync(feed, { recursive: true });
  const file = `petitionworks-${version}.tar.gz`;
  execFileSync('tar', ['-czf', join(feed, file), '-C', application, '.']);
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
