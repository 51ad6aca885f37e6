import type { Clock, HttpClient, HttpRequest, HttpResponse, Socket } from '../src/engine/platform/Platform';
import type { LocalServer } from './LocalServer';
import type { Connection } from './net/Connection';

/** The address under which a client in the same process finds the server. */
const MEMORY_ADDRESS = 'http://local.server';

export interface MemoryHost {
  /** Whom new connections reach. */
  server: LocalServer;
  http: HttpClient;
  openSocket(url: string): Socket;
  /** Breaks every connection, as a dead network does, and refuses new ones until `restore`. */
  cut(): void;
  restore(): void;
  /** Kills the connections that there are without a word: neither side hears of it. */
  die(): void;
  /** Milliseconds that each message of a connection is on its way. */
  delay: number;
}

/** Joins a client and a server of one process. Each message takes one turn of the clock, so that no call answers inside itself. */
export function memoryHost(server: LocalServer, clock: Clock): MemoryHost {
  const sockets = new Set<MemorySocket>();
  let isCut = false;
  const host: MemoryHost = {
    server,
    delay: 0,
    http: { send: request => (isCut ? Promise.resolve(noAnswer()) : answer(host.server, request)) },
    openSocket: () => {
      const socket = new MemorySocket(host.server, clock, isCut, () => host.delay);
      sockets.add(socket);
      return socket;
    },
    cut() {
      isCut = true;
      for (const socket of sockets) socket.break();
      sockets.clear();
    },
    restore() {
      isCut = false;
    },
    die() {
      for (const socket of sockets) socket.isDead = true;
    },
  };
  return host;
}

const noAnswer = (): HttpResponse => ({ status: 0, bytes: new Uint8Array(), text: '', error: 'network' });

async function answer(server: LocalServer, request: HttpRequest): Promise<HttpResponse> {
  const url = new URL(request.url, MEMORY_ADDRESS);
  const posted = { type: request.headers?.['content-type'] ?? '', body: request.body ?? '' };
  const { status, body } = await (request.method === 'POST' ? server.post(url, posted) : server.get(url));
  const bytes = typeof body === 'string' ? new TextEncoder().encode(body) : body;
  return { status, bytes, text: new TextDecoder().decode(bytes) };
}

class MemorySocket implements Socket {
  onOpen?: () => void;
  onMessage?: (data: Uint8Array | string) => void;
  onError?: (reason: string) => void;
  onClose?: (code: number, reason: string) => void;
  state: Socket['state'] = 'connecting';
  isDead = false;
  private connection?: Connection;

  constructor(
    server: LocalServer,
    private readonly clock: Clock,
    isCut: boolean,
    private readonly delay: () => number,
  ) {
    this.later(() => {
      if (this.state !== 'connecting') return;
      if (isCut) return this.break();
      this.state = 'open';
      this.connection = server.connect({
        send: bytes => this.later(() => this.state === 'open' && !this.isDead && this.onMessage?.(bytes)),
        close: () => !this.isDead && this.end(1000, ''),
      });
      this.onOpen?.();
    });
  }

  send(data: Uint8Array | string): void {
    if (this.state !== 'open') throw new Error('The socket is not open.');
    const message = typeof data === 'string' ? data : data.slice();
    this.later(() => !this.isDead && this.connection?.receive(message));
  }

  close(code = 1000, reason = ''): void {
    this.end(code, reason);
  }

  /** Ends as a lost network does. */
  break(): void {
    if (this.state === 'closed') return;
    this.later(() => this.onError?.('The connection failed.'));
    this.end(1006, '');
  }

  private end(code: number, reason: string): void {
    if (this.state === 'closed' || this.state === 'closing') return;
    this.state = 'closing';
    this.connection?.left();
    this.connection = undefined;
    this.later(() => {
      this.state = 'closed';
      this.onClose?.(code, reason);
    });
  }

  private later(action: () => void): void {
    this.clock.setTimeout(action, this.delay());
  }
}
