import { execFile } from 'node:child_process';
import { createHash, sign } from 'node:crypto';
import {
  copyFileSync,
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const system = `${process.platform}-${process.arch}`;
/** A development build may lie beside them. */
const partsOfARelease = ['main.mjs', 'take-blanks.mjs', 'pwk', 'print-preview', 'userData'];
/** What `take-blanks.mjs` reads and draws the forms with. */
const packages = [
  ...['package.json', 'LICENSE', 'standard_fonts'].map((part) => `pdfjs-dist/${part}`),
  ...['pdf.mjs', 'pdf.worker.mjs'].map((part) => `pdfjs-dist/legacy/build/${part}`),
  ...readdirSync('node_modules/@napi-rs').flatMap((name) => (name.startsWith('canvas') ? [`@napi-rs/${name}`] : [])),
];

const shellScript = `#!/bin/sh
file=$(readlink -f "$0" 2>/dev/null) || file=$0
program="\${file%/*}/program"
read -r version <"$program/current-version"
exec "$program/$version/node" "$program/$version/main.mjs" "$@"
`;
const windowsScript = `@echo off
if not exist "%~dp0program\\current-version" (
  echo Please unpack the whole folder first. Then start PetitionWorks from there.
  pause
  exit /b 1
)
set /p version=<"%~dp0program\\current-version"
start "PetitionWorks" /min "%~dp0program\\%version%\\node.exe" "%~dp0program\\%version%\\main.mjs" %*
`;
/** Updates leave the start file alone: whatever it relies on must be in every later release too. */
const { startFile, script, node, ending, tar } = {
  win32: {
    startFile: 'PetitionWorks.cmd',
    script: windowsScript.replaceAll('\n', '\r\n'),
    node: 'node.exe',
    ending: 'zip',
    // Another one makes no zip files.
    tar: `${process.env.SYSTEMROOT}\\System32\\tar.exe`,
  },
  darwin: { startFile: 'PetitionWorks.command', script: shellScript, node: 'node', ending: 'tar.gz', tar: 'tar' },
  linux: { startFile: 'PetitionWorks', script: shellScript, node: 'node', ending: 'tar.gz', tar: 'tar' },
}[process.platform];

/**
 * Packs a built application with the Node.js that runs here, so that it starts by itself on systems like this one. With
 * an Ed25519 private key (PEM) the folder becomes an update feed. `license` is the file with that of Node.js.
 */
export async function packRelease({ application, version, folder, privateKey = '', license = '' }) {
  const staging = mkdtempSync(join(tmpdir(), 'pwk-release-'));
  const home = 'PetitionWorks Marriage Edition';
  const program = join(staging, home, 'program');
  const pack = async (kind) => {
    const file = `petitionworks-${version}-${system}${kind}.${ending}`;
    // It is told no path, since Windows' own understands no letters outside the system's code page.
    await promisify(execFile)(tar, ['-caf', file, home], { cwd: staging });
    copyFileSync(join(staging, file), join(folder, file));
    const hash = createHash('sha256').update(readFileSync(join(folder, file)));
    return { file, sha256: hash.digest('hex') };
  };
  try {
    mkdirSync(folder, { recursive: true });
    const officialPages = existsSync(join(application, 'official-pages')) ? ['official-pages'] : [];
    for (const part of [...partsOfARelease, ...officialPages]) {
      cpSync(join(application, part), join(program, version, part), { recursive: true });
    }
    for (const part of packages.map((name) => join('node_modules', name))) {
      cpSync(part, join(program, version, part), { recursive: true });
    }
    if (license) copyFileSync(license, join(program, version, 'node-license.txt'));
    const update = privateKey && (await pack('-update'));

    copyFileSync(process.execPath, join(program, version, node));
    writeFileSync(join(program, 'current-version'), version);
    writeFileSync(join(staging, home, startFile), script, { mode: 0o755 });
    const complete = await pack('');

    if (privateKey) {
      const manifest = JSON.stringify({ version, system, runtime: process.version, complete, update });
      const signature = sign(null, Buffer.from(manifest), privateKey).toString('base64');
      writeFileSync(join(folder, `latest-${system}.json`), manifest);
      writeFileSync(join(folder, `latest-${system}.json.sig`), signature);
    }
    return join(folder, complete.file);
  } finally {
    rmSync(staging, { recursive: true });
  }
}
