import { unzlibSync } from 'fflate';
import { ByteStream } from './ByteStream';

const TRAILER_BYTES = 4;
const ADLER_BASE = 65521;
/** The most bytes whose sums stay below 2^32 before the remainder is taken. */
const ADLER_RUN = 5552;

/** Inflates a zlib stream without looking at its checksum. Throws when it is none. */
export function inflate(bytes: Uint8Array): Uint8Array {
  return unzlibSync(bytes);
}

/** Inflates a zlib stream and throws also when its checksum does not match. */
export function inflateChecked(bytes: Uint8Array): Uint8Array {
  const result = unzlibSync(bytes);
  const stated = new ByteStream(bytes, bytes.length - TRAILER_BYTES).readUintBE();
  if (stated !== adler32(result)) throw new Error('zlib checksum does not match');
  return result;
}

function adler32(bytes: Uint8Array): number {
  let a = 1;
  let b = 0;
  for (let start = 0; start < bytes.length; start += ADLER_RUN) {
    for (const byte of bytes.subarray(start, start + ADLER_RUN)) {
      a += byte;
      b += a;
    }
    a %= ADLER_BASE;
    b %= ADLER_BASE;
  }
  return ((b << 16) | a) >>> 0;
}
