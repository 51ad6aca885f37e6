import type { ByteBuf } from './ByteBuf';
import { FrameError } from './FrameError';
import { encodeText } from './utf8';

/** Bytes of the length field; its value counts what follows it. */
export const LENGTH_BYTES = 4;
export const COMMAND_BYTES = 32;
/** Length field of a request without arguments. */
export const REQUEST_FIXED = 45;
/** Length field of a reply without a body. */
export const REPLY_FIXED = 37;
/** Far above any real frame; a larger length field is garbage and would wait for bytes that never come. */
const MAX_LENGTH = 32 * 1024 * 1024;

const NUL = 0;
const LAST_ASCII = 0x7f;

/** Refuses a length field that no frame of the kind can have. */
export function checkLength(length: number, fixed: number): void {
  if (length >= fixed && length <= MAX_LENGTH) return;
  throw new FrameError(`frame length ${length} is outside ${fixed} to ${MAX_LENGTH}`);
}

/** The bytes of a command, cut to its field. */
export function commandBytes(command: string): Uint8Array {
  const bytes = encodeText(command);
  return bytes.length > COMMAND_BYTES ? bytes.subarray(0, COMMAND_BYTES) : bytes;
}

/** The command field as text. Commands are plain ASCII, and quicker to read here than through a decoder. */
export function readCommand(buffer: ByteBuf): string {
  const start = buffer.readerIndex;
  let text = '';
  for (let at = start; at < start + COMMAND_BYTES; at++) {
    const code = buffer.view.getUint8(at);
    if (code === NUL) break;
    if (code > LAST_ASCII) return buffer.readString(COMMAND_BYTES).split('\0')[0];
    text += String.fromCharCode(code);
  }
  buffer.skip(COMMAND_BYTES);
  return text;
}
