import type { Socket } from './Platform';

const STATES = ['connecting', 'open', 'closing', 'closed'] as const;

/** The page's WebSocket behind the client's interface: whole blocks of bytes, texts as texts. */
export class WebSocketConnection implements Socket {
  onOpen?: () => void;
  onMessage?: (data: Uint8Array | string) => void;
  onError?: (reason: string) => void;
  onClose?: (code: number, reason: string) => void;
  private readonly socket: WebSocket;

  constructor(url: string) {
    this.socket = new WebSocket(url);
    this.socket.binaryType = 'arraybuffer';
    this.socket.onopen = () => this.onOpen?.();
    this.socket.onerror = () => this.onError?.('The connection failed.');
    this.socket.onclose = event => this.onClose?.(event.code, event.reason);
    this.socket.onmessage = ({ data }) => this.onMessage?.(typeof data === 'string' ? data : new Uint8Array(data));
  }

  get state(): Socket['state'] {
    return STATES[this.socket.readyState] ?? 'closed';
  }

  send(data: Uint8Array | string): void {
    this.socket.send(data as Uint8Array<ArrayBuffer> | string);
  }

  close(code?: number, reason?: string): void {
    this.socket.close(code, reason);
  }
}
