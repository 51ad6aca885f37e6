import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { buffer } from 'node:stream/consumers';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { type WebSocket, WebSocketServer } from 'ws';
import type { LocalServer } from '../LocalServer';
import { type Answer, textAnswer } from './Answer';
import { isAdmitted } from './admission';
import { CONTENT_POLICY } from './policy.mjs';

const compress = promisify(gzip);
const COMPRESSIBLE = /^text\/|json|javascript|svg/;
/** Below this, compressing costs more than it saves. */
const SMALL = 1000;
const LARGEST_REQUEST = 1_000_000;
/** A client that leaves more bytes than these unread is dropped. It may come back, and is told everything then. */
const MOST_UNREAD = 8_000_000;

/** Puts a server on a port of this machine: pages, content, gateway and game sockets on one address. */
export class HttpPort {
  private readonly http: Server;
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_REQUEST });

  /** `names` are those that it is reached by, beyond the machine's own name and addresses. */
  constructor(
    private readonly server: LocalServer,
    private readonly names: readonly string[] = [],
  ) {
    this.http = createServer((request, response) => void this.answer(request, response));
    this.http.on('upgrade', (request, socket, head) => {
      if (isAdmitted(request, names))
        return this.sockets.handleUpgrade(request, socket, head, client => this.serve(client));
      socket.on('error', () => socket.destroy());
      socket.end('HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n', () => socket.destroy());
    });
  }

  /** Answers the port; rejects when it is taken. Port 0 takes any free one. */
  open(port: number, host: string): Promise<number> {
    return new Promise((opened, failed) => {
      this.http.once('error', failed);
      this.http.listen(port, host, () => {
        this.http.off('error', failed);
        opened((this.http.address() as AddressInfo).port);
      });
    });
  }

  close(): void {
    for (const client of this.sockets.clients) client.terminate();
    this.http.close();
    this.http.closeAllConnections();
  }

  private serve(client: WebSocket): void {
    const dropIfDeaf = () => client.bufferedAmount > MOST_UNREAD && client.terminate();
    const send = (bytes: Uint8Array) => {
      dropIfDeaf();
      client.send(bytes);
    };
    const connection = this.server.connect({ send, close: () => client.close() });
    client.on('message', (data, isBinary) => connection.receive(isBinary ? asBytes(data) : String(data)));
    client.on('ping', dropIfDeaf);
    client.on('close', () => connection.left());
    client.on('error', error => console.error('A socket failed:', error.message));
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const answer = await this.answerTo(request);
    const headers: Record<string, string> = {
      'Content-Type': answer.type,
      'Content-Security-Policy': CONTENT_POLICY,
      'X-Content-Type-Options': 'nosniff',
      'Cache-Control': answer.isFixed ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    let body = typeof answer.body === 'string' ? Buffer.from(answer.body) : answer.body;
    const takesGzip = /\bgzip\b/.test(String(request.headers['accept-encoding']));
    if (takesGzip && body.length > SMALL && COMPRESSIBLE.test(answer.type)) {
      body = await compress(body);
      headers['Content-Encoding'] = 'gzip';
    }
    response.writeHead(answer.status, headers);
    response.end(request.method === 'HEAD' ? undefined : body);
  }

  private async answerTo(request: IncomingMessage): Promise<Answer> {
    if (!['GET', 'HEAD', 'POST'].includes(request.method ?? ''))
      return textAnswer(405, 'Only GET and POST are answered.');
    if (!isAdmitted(request, this.names))
      return textAnswer(403, 'Only the pages of this server may ask it, by a name that it knows.');
    try {
      const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
      if (request.method !== 'POST') return await this.server.get(url);
      if (!(Number(request.headers['content-length'] ?? Number.NaN) <= LARGEST_REQUEST))
        return textAnswer(413, 'A POST has to be small, and say its length.');
      return await this.server.post(url, { type: request.headers['content-type'] ?? '', body: await buffer(request) });
    } catch (error) {
      // The query may hold a password, and so may the fields of an error about the address.
      console.error(`${request.url?.split('?')[0]} failed: ${(error as Error).stack}`);
      return textAnswer(400, 'This request cannot be answered.');
    }
  }
}

function asBytes(data: Buffer | ArrayBuffer | Buffer[]): Uint8Array {
  if (Array.isArray(data)) return new Uint8Array(Buffer.concat(data));
  return new Uint8Array(data);
}
