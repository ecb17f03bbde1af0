import { describe, expect, it } from 'vitest';
import { decode, encode } from './encoded-text';

describe('encoded text', () => {
  it.each(['', 'a', '{"name": "Zoë 李 😀"}', 'x'.repeat(100_000)])('gives the text back (%#)', (text) => {
    expect(decode(encode(text))).toBe(text);
    expect(encode(text)).not.toBe(encode(text));
  });

  it('writes the vector, a colon and whole blocks in base64', () => {
    expect(encode('')).toMatch(/^[a-zA-Z0-9]{16}:[a-zA-Z0-9+/]{22}==$/);
  });

  const [iv = '', body = ''] = encode('secret').split(':');
  it.each([
    ['no colon', iv + body],
    ['15 characters before the colon', `${iv.slice(1)}:${body}`],
    ['17 characters before the colon', `x${iv}:${body}`],
    ['half a block', `${iv}:${body.slice(0, 8)}`],
    ['nothing after the colon', `${iv}:`],
  ])('refuses %s', (_, text) => {
    expect(() => decode(text)).toThrow();
  });
});
