import type { Socket } from '../../engine/platform/Platform';
import { encodeReply } from '../frame/replyFrame';
import { decodeRequest, type RequestFrame } from '../frame/requestFrame';

/** The server's end of a socket that tests hold in their hands. */
export class FakeSocket implements Socket {
  onOpen?: () => void;
  onMessage?: (data: Uint8Array | string) => void;
  onError?: (reason: string) => void;
  onClose?: (code: number, reason: string) => void;
  state: Socket['state'] = 'connecting';
  readonly requests: RequestFrame[] = [];
  readonly texts: string[] = [];

  constructor(readonly url = '') {}

  send(data: Uint8Array | string): void {
    if (typeof data === 'string') this.texts.push(data);
    else this.requests.push(decodeRequest(data));
  }

  close(): void {
    this.state = 'closed';
  }

  open(): void {
    this.state = 'open';
    this.onOpen?.();
  }

  /** Fails as a page's socket does: an error, then the close. */
  fail(): void {
    this.state = 'closed';
    this.onError?.('refused');
    this.onClose?.(1006, '');
  }

  drop(): void {
    this.state = 'closed';
    this.onClose?.(1006, '');
  }

  /** Sends a reply, or with request id 0 a push. */
  reply(requestId: number, command: string, body: unknown): void {
    this.onMessage?.(encodeReply(requestId, command, JSON.stringify(body)));
  }

  /** Answers the newest request of the command. */
  answer(command: string, body: unknown = { state: 1, data: {} }): void {
    const request = [...this.requests].reverse().find(sent => sent.command === command);
    if (!request) throw new Error(`${command} was not sent`);
    this.reply(request.requestId, command, body);
  }

  commands(): string[] {
    return this.requests.map(({ command }) => command);
  }
}
