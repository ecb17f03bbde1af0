import { expect, it } from 'vitest';
import { packExportFile, unpackExportFile } from './export-file';

it('is magic, digest and body', () => {
  expect(packExportFile(Buffer.from('')).toString()).toBe('PWKd41d8cd98f00b204e9800998ecf8427e');
  expect(unpackExportFile(packExportFile(Buffer.from('{"name": "Zoë"}')).toString())).toBe('{"name": "Zoë"}');
});

const sound = packExportFile(Buffer.from('body')).toString();
it.each([
  ['too short', sound.slice(0, 34)],
  ['no magic', sound.replace('PWK', 'pwk')],
  ['digest wrong', `${sound}x`],
  ['digest wrong', sound.toUpperCase()],
])('refuses a file: %s', (fault, text) => {
  expect(() => unpackExportFile(text)).toThrow(`filePath doesn't look like a PWK data file, ${fault}`);
});
