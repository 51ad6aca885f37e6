import { core } from '../core/core';
import { platform } from '../engine/platform/current';
import type { Socket } from '../engine/platform/Platform';
import { ByteBuf } from './frame/ByteBuf';
import { FrameError } from './frame/FrameError';
import { checkLength, LENGTH_BYTES, REPLY_FIXED } from './frame/frameLayout';
import { decodeReply } from './frame/replyFrame';
import { SocketResponse } from './SocketResponse';

export interface CloseInfo {
  code: number;
  reason: string;
}

/** Tells the other side, in the range left to applications, that its bytes were no frames. */
const BAD_FRAME_CODE = 4002;

/** One socket, used once: sends requests and cuts the received bytes into replies. */
export class WebSocketClient {
  onConnected?: (client: WebSocketClient) => void;
  onClosed?: (client: WebSocketClient, info: CloseInfo) => void;
  onError?: (client: WebSocketClient, reason: string) => void;
  onMessage?: (response: SocketResponse) => void;

  private webSocket?: Socket;
  private buf?: ByteBuf;
  private abandon?: () => void;

  constructor(readonly name: string) {}

  /** Answers false when an earlier call is still connecting. */
  connect(url: string): boolean {
    if (this.webSocket?.state === 'connecting') {
      core.log.info('网络连接中...');
      return false;
    }
    const socket = platform().openSocket(url);
    socket.onOpen = () => this.onConnected?.(this);
    socket.onClose = (code, reason) => this.onClosed?.(this, { code, reason });
    socket.onError = reason => this.onError?.(this, reason);
    socket.onMessage = data => this.receive(data);
    this.webSocket = socket;
    return true;
  }

  /** As `connect`, and completes when the socket opens. Fails when it can't, or when this side closes it first. */
  connectAsync(url: string): Promise<true> {
    return new Promise((resolve, reject) => {
      if (!this.connect(url)) return reject(new Error('网络连接中'));
      const fail = () => reject(new Error('websocket error'));
      const socket = this.webSocket!;
      const { onOpen, onError, onClose } = socket;
      socket.onOpen = () => {
        onOpen?.();
        resolve(true);
      };
      socket.onError = reason => {
        onError?.(reason);
        fail();
      };
      socket.onClose = (code, reason) => {
        onClose?.(code, reason);
        fail();
      };
      this.abandon = fail;
    });
  }

  isConnected(): boolean {
    return this.webSocket?.state === 'open';
  }

  send(frame: ByteBuf): boolean {
    return this.write(new Uint8Array(frame.buff, 0, frame.writerIndex));
  }

  sendText(text: string): boolean {
    return this.write(text);
  }

  sendPing(): boolean {
    return this.write('ping');
  }

  /** After this no event of the socket reaches the owner. */
  close(code?: number, reason?: string): void {
    this.buf = undefined;
    this.abandon?.();
    const socket = this.webSocket;
    if (!socket) return;
    socket.onOpen = socket.onClose = socket.onError = socket.onMessage = undefined;
    if (socket.state === 'closing' || socket.state === 'closed') return;
    try {
      socket.close(code, reason);
    } catch (error) {
      core.log.error('webSocket close fail {}', error);
    }
  }

  private write(data: Uint8Array | string): boolean {
    if (!this.isConnected()) return false;
    this.webSocket!.send(data);
    return true;
  }

  private receive(data: Uint8Array | string): void {
    if (typeof data === 'string' || !this.onMessage) return;
    if (this.buf) this.buf.writeArrayBuffer(data);
    else this.buf = new ByteBuf(data);
    try {
      this.deliver(this.buf);
    } catch (error) {
      if (!(error instanceof FrameError)) throw error;
      this.giveUp(error.message);
    }
  }

  /** Hands over every whole frame. The owner may close this client in between, which drops the buffer. */
  private deliver(buffer: ByteBuf): void {
    while (this.buf === buffer && buffer.readableSize() >= LENGTH_BYTES) {
      const length = buffer.getInt32();
      checkLength(length, REPLY_FIXED);
      if (buffer.readableSize() < LENGTH_BYTES + length) break;
      const { requestId, command, body } = decodeReply(buffer, length);
      this.onMessage?.(new SocketResponse(requestId, command, body));
    }
    if (this.buf === buffer) this.keepRest(buffer);
  }

  /** Lets go of what has been read, so that a busy connection doesn't hold all it ever received. */
  private keepRest(buffer: ByteBuf): void {
    const rest = buffer.readableSize();
    if (rest === 0) this.buf = undefined;
    else if (buffer.readerIndex > 0) this.buf = new ByteBuf(buffer.readArrayBuffer(rest));
  }

  private giveUp(reason: string): void {
    core.log.error('webSocket bad frame {}', reason);
    this.close(BAD_FRAME_CODE, 'bad frame');
    this.onClosed?.(this, { code: BAD_FRAME_CODE, reason });
  }
}
