/** The most units that one call of `String.fromCharCode` takes safely. */
const CHUNK = 8192;

/** UTF-8 for hosts that have no codec of their own. Malformed bytes vanish; lone surrogates survive the way there and back. */
export class TextUtil {
  static encode(text: string): Uint8Array {
    const bytes = new Uint8Array(countBytes(text));
    let at = 0;
    for (let i = 0; i < text.length; i++) {
      const code = codeAt(text, i);
      if (code <= 0x7f) {
        bytes[at++] = code;
      } else if (code <= 0x7ff) {
        bytes[at++] = 0xc0 | (code >> 6);
        bytes[at++] = 0x80 | (code & 0x3f);
      } else if (code <= 0xffff) {
        bytes[at++] = 0xe0 | (code >> 12);
        bytes[at++] = 0x80 | ((code >> 6) & 0x3f);
        bytes[at++] = 0x80 | (code & 0x3f);
      } else {
        bytes[at++] = 0xf0 | (code >> 18);
        bytes[at++] = 0x80 | ((code >> 12) & 0x3f);
        bytes[at++] = 0x80 | ((code >> 6) & 0x3f);
        bytes[at++] = 0x80 | (code & 0x3f);
        i++;
      }
    }
    return bytes;
  }

  static decode(data: Uint8Array | ArrayBuffer): string {
    const bytes = data instanceof Uint8Array ? data : new Uint8Array(data);
    // No sequence gives more units than it has bytes.
    const units = new Uint16Array(bytes.length);
    let count = 0;
    let at = 0;
    while (at < bytes.length) {
      const size = sequenceSize(bytes[at]);
      if (at + size > bytes.length) break;
      if (!size || !isContinued(bytes, at, size)) {
        at++;
        continue;
      }
      const code = readCode(bytes, at, size);
      if (code > 0xffff) {
        units[count++] = 0xd800 + ((code - 0x10000) >> 10);
        units[count++] = 0xdc00 + ((code - 0x10000) & 0x3ff);
      } else units[count++] = code;
      at += size;
    }
    return textOf(units.subarray(0, count));
  }
}

/** A whole pair's code point; a lone surrogate stands for itself. */
function codeAt(text: string, index: number): number {
  return text.codePointAt(index) ?? 0;
}

function countBytes(text: string): number {
  let count = 0;
  for (let i = 0; i < text.length; i++) {
    const code = codeAt(text, i);
    count += code <= 0x7f ? 1 : code <= 0x7ff ? 2 : code <= 0xffff ? 3 : 4;
    if (code > 0xffff) i++;
  }
  return count;
}

/** Bytes of the sequence that a lead byte opens; 0 for a byte that opens none. */
function sequenceSize(lead: number): number {
  if (lead <= 0x7f) return 1;
  if (lead < 0xc0 || lead > 0xf7) return 0;
  return lead < 0xe0 ? 2 : lead < 0xf0 ? 3 : 4;
}

function isContinued(bytes: Uint8Array, at: number, size: number): boolean {
  for (let i = 1; i < size; i++) if ((bytes[at + i] & 0xc0) !== 0x80) return false;
  return true;
}

function readCode(bytes: Uint8Array, at: number, size: number): number {
  if (size === 1) return bytes[at];
  let code = bytes[at] & (0xff >> (size + 1));
  for (let i = 1; i < size; i++) code = (code << 6) | (bytes[at + i] & 0x3f);
  return code;
}

function textOf(units: Uint16Array): string {
  let text = '';
  for (let at = 0; at < units.length; at += CHUNK)
    text += String.fromCharCode.apply(null, units.subarray(at, at + CHUNK) as unknown as number[]);
  return text;
}
