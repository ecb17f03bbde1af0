import { execFile } from 'node:child_process';
import { createHash, sign } from 'node:crypto';
import { copyFileSync, cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

const system = `${process.platform}-${process.arch}`;
const onWindows = process.platform === 'win32';
/** A development build may lie beside them. */
const partsOfARelease = ['main.mjs', 'pwk', 'print-preview', 'userData'];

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
/** Updates leave them alone: whatever they rely on must be in every later release too. */
const startFiles = {
  linux: ['PetitionWorks', shellScript],
  darwin: ['PetitionWorks.command', shellScript],
  win32: ['PetitionWorks.cmd', windowsScript.replaceAll('\n', '\r\n')],
};

/**
 * Packs a built application with the Node.js that runs here, so that it starts by itself on systems like this one. With
 * an Ed25519 private key (PEM) the folder becomes an update feed. `license` is the file with that of Node.js.
 */
export async function packRelease({ application, version, folder, privateKey = '', license = '' }) {
  const staging = mkdtempSync(join(tmpdir(), 'pwk-release-'));
  const home = 'PetitionWorks Marriage Edition';
  const program = join(staging, home, 'program');
  const pack = async (ending) => {
    const file = `petitionworks-${version}-${system}${ending}.${onWindows ? 'zip' : 'tar.gz'}`;
    // Another one than Windows' own makes no zip files.
    const tar = onWindows ? join(process.env.SYSTEMROOT, 'System32', 'tar.exe') : 'tar';
    await promisify(execFile)(tar, ['-caf', resolve(folder, file), '-C', staging, home]);
    const hash = createHash('sha256').update(readFileSync(join(folder, file)));
    return { file, sha256: hash.digest('hex') };
  };
  try {
    mkdirSync(folder, { recursive: true });
    for (const part of partsOfARelease) {
      cpSync(join(application, part), join(program, version, part), { recursive: true });
    }
    if (license) copyFileSync(license, join(program, version, 'node-license.txt'));
    const update = privateKey && (await pack('-update'));

    copyFileSync(process.execPath, join(program, version, onWindows ? 'node.exe' : 'node'));
    writeFileSync(join(program, 'current-version'), version);
    const [startFile, script] = startFiles[process.platform];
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
