import { ByteBuf } from './ByteBuf';
import { COMMAND_BYTES, commandBytes, LENGTH_BYTES, REPLY_FIXED, readCommand } from './frameLayout';
import { encodeText } from './utf8';

export interface ReplyFrame {
  /** 0 marks a push; any other value is the id of the request that is answered. */
  requestId: number;
  command: string;
  /** JSON as UTF-8, or a zlib stream of it. */
  body: Uint8Array;
}

/** The server calls this for each reply, and with request id 0 for each push, and sends the bytes as one binary message. */
export function encodeReply(requestId: number, command: string, body: string | Uint8Array): Uint8Array {
  const bytes = typeof body === 'string' ? encodeText(body) : body;
  const name = commandBytes(command);
  const buffer = new ByteBuf(LENGTH_BYTES + REPLY_FIXED + bytes.length);
  buffer.writeInt32(REPLY_FIXED + bytes.length);
  buffer.writeInt8(1);
  buffer.writeArrayBuffer(name);
  buffer.writeArrayBuffer(new Uint8Array(COMMAND_BYTES - name.length));
  buffer.writeInt32(requestId);
  buffer.writeArrayBuffer(bytes);
  return new Uint8Array(buffer.buff);
}

/**
 * Reads one reply from the reader position. The caller has seen that all of it is there and that its length is sound.
 * The body lies in the buffer's own storage: received bytes are never written to again.
 */
export function decodeReply(buffer: ByteBuf, length: number): ReplyFrame {
  buffer.skip(LENGTH_BYTES + 1);
  const command = readCommand(buffer);
  const requestId = buffer.readInt32();
  const body = new Uint8Array(buffer.buff, buffer.readerIndex, length - REPLY_FIXED);
  buffer.skip(body.length);
  return { requestId, command, body };
}
