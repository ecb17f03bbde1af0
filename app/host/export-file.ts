import { createHash } from 'node:crypto';

const magic = 'PWK';
const headLength = magic.length + 32;

export const exportFileName = 'PetitionWorks Data.pwk';
export const exportFileFilter = { name: 'PetitionWorks Data File', extensions: ['pwk'] };
/** Also the copies of the data file that the application keeps itself. */
export const importFileFilter = { ...exportFileFilter, extensions: ['pwk', 'bin'] };

/** The file in which the user carries all entered data elsewhere: magic, MD5 digest of the body, body. */
export function packExportFile(body: Buffer): Buffer {
  return Buffer.concat([Buffer.from(magic + md5(body)), body]);
}

/** Otherwise it may be a copy of the data file itself. */
export const isExportFile = (text: string): boolean => text.startsWith(magic);

export function unpackExportFile(text: string): string {
  const fault = (what: string) => new Error(`filePath doesn't look like a PWK data file, ${what}`);
  if (text.length < headLength) throw fault('too short');
  if (!text.startsWith(magic)) throw fault('no magic');
  const [digest, body] = [text.slice(magic.length, headLength), text.slice(headLength)];
  const computed = md5(body);
  if (digest !== computed) throw fault(`digest wrong, ${computed} vs ${digest}`);
  return body;
}

function md5(content: string | Buffer): string {
  return createHash('md5').update(content).digest('hex');
}
