/*
 * Pins down packed Base64 strings and UTF-8 bytes, including how malformed input is dropped.
 */
import { expect, it } from 'vitest';
import { Base64 } from './Base64';
import { TextUtil } from './TextUtil';

// The CRLF case loses its carriage return: YQpi holds the bytes 61 0a 62.
it.each([
  ['abc', 'YWJj'],
  ['a', 'YQ=='],
  ['ab', 'YWI='],
  ['é', 'w6k='],
  ['a\r\nb', 'YQpi'],
  ['', ''],
])('packs %j as %s', (text, packed) => {
  expect(Base64.encode(text)).toBe(packed);
});

it('brings any text through Base64, and passes over foreign characters', () => {
  const text = `足球 ⚽ \u{1f3c6} \ud800 ${'x'.repeat(20000)}`;
  expect(Base64.decode(Base64.encode(text))).toBe(text);
  expect(Base64.decode('YW Jj!')).toBe('abc');
});

it('writes the UTF-8 that everybody reads', () => {
  const text = 'é中\u{1f600}~';
  expect(TextUtil.encode(text)).toEqual(new TextEncoder().encode(text));
  expect(TextUtil.decode(new TextEncoder().encode(text))).toBe(text);
});

// A bad lead costs one byte, so what follows is read afresh; a sequence cut off by the end stops
// decoding.
it.each([
  [[0xc3, 0x41], 'A'],
  [[0x41, 0xe4, 0xb8], 'A'],
  [[0x80, 0x41], 'A'],
  [[0xe4, 0x41, 0x42, 0x43], 'ABC'],
  [[0xff, 0x41], 'A'],
])('drops what is malformed in %j', (bytes, text) => {
  expect(TextUtil.decode(new Uint8Array(bytes))).toBe(text);
});
