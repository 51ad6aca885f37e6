import { inflateSync } from 'fflate';

const HEADER_BYTES = 2;
const TRAILER_BYTES = 4;
const DEFLATE = 8;
const HAS_DICTIONARY = 0x20;
const ADLER_BASE = 65521;
/** The most bytes whose sums stay below 2^32 before the remainder is taken. */
const ADLER_RUN = 5552;

/** Inflates a zlib stream without looking at its checksum. Throws when it is none. */
export function inflate(bytes: Uint8Array): Uint8Array {
  checkHeader(bytes);
  return inflateSync(bytes.subarray(HEADER_BYTES));
}

/** As `inflate`, and throws also when the checksum does not match. */
export function inflateChecked(bytes: Uint8Array): Uint8Array {
  const result = inflate(bytes);
  const trailer = new DataView(bytes.buffer, bytes.byteOffset + bytes.length - TRAILER_BYTES, TRAILER_BYTES);
  if (trailer.getUint32(0) !== adler32(result)) throw new Error('invalid adler-32 checksum');
  return result;
}

function checkHeader([method, flags]: Uint8Array): void {
  if ((method & 15) !== DEFLATE) throw new Error('unsupported compression method');
  const remainder = ((method << 8) | flags) % 31;
  if (remainder) throw new Error(`invalid fcheck flag:${remainder}`);
  if (flags & HAS_DICTIONARY) throw new Error('fdict flag is not supported');
}

function adler32(bytes: Uint8Array): number {
  let a = 1;
  let b = 0;
  for (let start = 0; start < bytes.length; start += ADLER_RUN) {
    const end = Math.min(start + ADLER_RUN, bytes.length);
    for (let at = start; at < end; at++) {
      a += bytes[at];
      b += a;
    }
    a %= ADLER_BASE;
    b %= ADLER_BASE;
  }
  return ((b << 16) | a) >>> 0;
}
