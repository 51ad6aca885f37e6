import { VirtualClock } from '../../src/engine/platform/VirtualClock';
import type { ServerType } from '../../src/names/ServerType';
import { ByteBuf } from '../../src/net/frame/ByteBuf';
import { decodeReply } from '../../src/net/frame/replyFrame';
import { encodeRequest } from '../../src/net/frame/requestFrame';
import { LocalServer, type ServerOptions } from '../LocalServer';
import type { Connection } from '../net/Connection';
import { serverInfo } from '../net/serverKinds';
import { seeded } from '../world/chance';
import { CHEAP_PASSWORDS } from '../world/World';

// biome-ignore lint/suspicious/noExplicitAny: tests read into replies whose shape they are there to check.
type Data = any;

/** A server that forgets everything, on a clock that only tests move. Its chance is the same in every run. */
export function testServer(options: Partial<ServerOptions> = {}): LocalServer {
  const nothing = () => Promise.reject(new Error('This server has no content.'));
  return new LocalServer({
    clock: new VirtualClock(),
    random: seeded('tests'),
    passwordCost: CHEAP_PASSWORDS,
    content: { index: nothing, read: nothing },
    ...options,
  });
}

/** Asks a server as a client would, frames and all, and gets its answers at once. */
export class TestPlayer {
  /** What the server has sent unasked, oldest first. */
  readonly pushes: { command: string; data: Data }[] = [];
  isOpen = true;
  sessionId = '';
  private readonly replies = new Map<number, { state: number; data: Data }>();
  private readonly connection: Connection;
  private requests = 0;

  private constructor(server: LocalServer) {
    this.connection = server.connect({
      send: bytes => this.receive(bytes),
      close: () => {
        this.isOpen = false;
      },
    });
  }

  /** Logs in on a socket of its own and loads the player, as every client does first. */
  static async enter(server: LocalServer, userName = 'new', password = userName): Promise<TestPlayer> {
    const login = await TestPlayer.gateway(server, 'user@login', { userName, password });
    if (login.state !== 1) throw new Error(login.data.msg);
    const player = TestPlayer.resume(server, login.data.gateway.sessionId);
    player.ask('player@getPlayerInfo');
    return player;
  }

  /** Binds a new socket to a session. */
  static resume(server: LocalServer, sessionId: string): TestPlayer {
    const player = new TestPlayer(server);
    player.sessionId = sessionId;
    player.request('reconnect', { sessionId });
    return player;
  }

  /** Asks over HTTP. */
  static async gateway(server: LocalServer, command: string, query: Record<string, string>): Promise<Data> {
    const { body } = await server.get(
      new URL(`http://test/gateway.action?${new URLSearchParams({ command, ...query })}`),
    );
    return JSON.parse(String(body));
  }

  /** The whole reply, whatever its state. */
  request(command: string, args: Record<string, string | number> = {}, kind: ServerType = 'GameServer') {
    const { serverId, serverType } = serverInfo(kind);
    const text = Object.entries(args).map(([key, value]) => `${key}=${value}`);
    const id = ++this.requests;
    this.connection.receive(encodeRequest(serverId, serverType, id, command, text.join('&')).getBuffer());
    const reply = this.replies.get(id);
    if (!reply) throw new Error(`${command} got no answer.`);
    this.replies.delete(id);
    return reply;
  }

  /** The data of a request that has to succeed. */
  ask(command: string, args?: Record<string, string | number>, kind?: ServerType): Data {
    const { state, data } = this.request(command, args, kind);
    if (state !== 1) throw new Error(`${command}: ${data.msg}`);
    return data;
  }

  /** The message of a request that has to be refused. */
  refusal(command: string, args?: Record<string, string | number>, kind?: ServerType): string {
    const { state, data } = this.request(command, args, kind);
    if (state === 1) throw new Error(`${command} was not refused.`);
    return data.msg;
  }

  /** Closes the socket, as a player does who puts his phone away. */
  leave(): void {
    this.connection.close();
  }

  /** Takes what was pushed under a command since the last call. */
  pushed(command: string): Data[] {
    const found = this.pushes.filter(push => push.command === command);
    for (const push of found) this.pushes.splice(this.pushes.indexOf(push), 1);
    return found.map(({ data }) => data);
  }

  private receive(bytes: Uint8Array): void {
    const buffer = new ByteBuf(bytes);
    const { requestId, command, body } = decodeReply(buffer, buffer.getInt32());
    const content = JSON.parse(new TextDecoder().decode(body));
    if (requestId === 0) this.pushes.push({ command, data: content.data });
    else this.replies.set(requestId, content);
  }
}
