import { createCipheriv, createDecipheriv, randomInt } from 'node:crypto';
import { settings } from './settings';

const cipher = 'aes-128-cbc';
const ivLength = 16;
const ivAlphabet = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ01234567890';

/** The enciphered form of the data file's text: initialisation vector, ":" and ciphertext. */
export function encode(text: string): string {
  const iv = Array.from({ length: ivLength }, () => ivAlphabet[randomInt(ivAlphabet.length)]).join('');
  const encipher = createCipheriv(cipher, settings.dataKey, iv);
  return `${iv}:${encipher.update(text, 'utf8', 'base64')}${encipher.final('base64')}`;
}

export function decode(encoded: string): string {
  const end = encoded.indexOf(':');
  if (end !== ivLength) throw new Error('not an encoded text');
  const decipher = createDecipheriv(cipher, settings.dataKey, encoded.slice(0, end));
  return decipher.update(encoded.slice(end + 1), 'base64', 'utf8') + decipher.final('utf8');
}
