import { ByteBuf } from './ByteBuf';
import { FrameError } from './FrameError';
import { COMMAND_BYTES, checkLength, commandBytes, LENGTH_BYTES, REQUEST_FIXED, readCommand } from './frameLayout';
import { encodeText } from './utf8';

export interface RequestFrame {
  serverType: number;
  serverId: number;
  requestId: number;
  /** Without the blanks around it: some commands carry one, and the field is filled up with them. */
  command: string;
  /** Argument text; see parseArguments. */
  args: string;
}

const TEXT_FORM = /^moduleId=(-?\d+)&serverId=(-?\d+)&requestId=(-?\d+)&command=([^&]*)&(.*)$/s;

/** Client to server: one request as one binary message. */
export function encodeRequest(
  serverId: number,
  serverType: number,
  requestId: number,
  command: string,
  args: string | Uint8Array,
): ByteBuf {
  const body = typeof args === 'string' ? encodeText(args) : args;
  const name = commandBytes(command);
  const buffer = new ByteBuf(LENGTH_BYTES + REQUEST_FIXED + body.length);
  buffer.writeInt32(REQUEST_FIXED + body.length);
  buffer.writeInt8(1);
  buffer.writeInt32(serverType);
  buffer.writeInt32(serverId);
  buffer.writeArrayBuffer(name);
  buffer.writeEmpty(COMMAND_BYTES - name.length);
  buffer.writeInt32(requestId);
  buffer.writeArrayBuffer(body);
  return buffer;
}

/** The server calls this with each binary message. Throws a FrameError when the message is not exactly one whole request. */
export function decodeRequest(message: Uint8Array): RequestFrame {
  if (message.length < LENGTH_BYTES) throw new FrameError(`request of ${message.length} bytes`);
  const buffer = new ByteBuf(message, true);
  const length = buffer.readInt32();
  checkLength(length, REQUEST_FIXED);
  if (length !== buffer.readableSize())
    throw new FrameError(`request of ${length} bytes holds ${buffer.readableSize()}`);
  buffer.skip(1);
  const serverType = buffer.readInt32();
  const serverId = buffer.readInt32();
  const command = readCommand(buffer).trim();
  const requestId = buffer.readInt32();
  return { serverType, serverId, requestId, command, args: buffer.readString(buffer.readableSize()) };
}

/** The same request as text, for hosts whose sockets cannot send bytes. */
export function encodeTextRequest(
  serverId: number,
  serverType: number,
  requestId: number,
  command: string,
  args: string,
): string {
  return `moduleId=${serverType}&serverId=${serverId}&requestId=${requestId}&command=${command}&${args}`;
}

/** The server calls this with each text message but "ping". Throws a FrameError when it is no request. */
export function decodeTextRequest(message: string): RequestFrame {
  const match = TEXT_FORM.exec(message);
  if (!match) throw new FrameError('text message is no request');
  const [, serverType, serverId, requestId, command, args] = match;
  return {
    serverType: Number(serverType),
    serverId: Number(serverId),
    requestId: Number(requestId),
    command: command.trim(),
    args,
  };
}
