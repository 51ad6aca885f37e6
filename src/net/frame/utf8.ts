import { TextUtil } from '../../core/util/texts/TextUtil';

// Some mini-game hosts have no codec of their own.
const encoder = typeof TextEncoder === 'undefined' ? undefined : new TextEncoder();
const decoder = typeof TextDecoder === 'undefined' ? undefined : new TextDecoder();

/** Up to this length the host's encoder costs more to call than it saves. */
const SHORT = 64;

export function encodeText(text: string): Uint8Array {
  return encoder && text.length > SHORT ? encoder.encode(text) : TextUtil.encode(text);
}

export function decodeText(bytes: Uint8Array): string {
  return decoder ? decoder.decode(bytes) : TextUtil.decode(bytes);
}
