import { encodeReply } from '../../src/net/frame/replyFrame';
import { decodeRequest, decodeTextRequest, type RequestFrame } from '../../src/net/frame/requestFrame';
import type { Account, Link } from '../world/Account';
import { accountOfSession, endOfSession } from '../world/accounts/sessions';
import { catchUp } from '../world/accounts/visits';
import { tellAgain } from '../world/pushChanges';
import { leaveAllRooms } from '../world/society/Rooms';
import type { World } from '../world/World';
import { Arguments } from './Arguments';
import { Refusal, ReplyState } from './Refusal';
import { findHandler } from './registry';
import { serverKind } from './serverKinds';

/** The server's end of a socket. */
export interface ServerSocket {
  send(bytes: Uint8Array): void;
  close(): void;
}

/** One client. It says who it is by the session of its login, and from then on asks as that player. */
export class Connection implements Link {
  private account?: Account;

  constructor(
    private readonly world: World,
    private readonly socket: ServerSocket,
  ) {}

  /** Takes one whole message. Bytes that are no request end the connection. */
  receive(message: Uint8Array | string): void {
    if (message === 'ping') return;
    let request: RequestFrame;
    try {
      request = typeof message === 'string' ? decodeTextRequest(message) : decodeRequest(message);
    } catch (error) {
      console.error('A client sent what is no request:', (error as Error).message);
      this.close();
      return;
    }
    this.answer(request);
  }

  push(command: string, data: object): void {
    this.send(0, command, { data });
  }

  close(): void {
    this.left();
    this.socket.close();
  }

  /** To be called when the socket has closed, whoever closed it. */
  left(): void {
    const { account } = this;
    this.account = undefined;
    if (account?.link !== this) return;
    account.link = undefined;
    leaveAllRooms(account);
  }

  private send(requestId: number, command: string, body: object): void {
    // Node's own encoder is quicker than the client's, which tells on long lists.
    this.socket.send(encodeReply(requestId, command, Buffer.from(JSON.stringify(body))));
  }

  private answer(request: RequestFrame): void {
    const reply = (state: number, data: object) => this.send(request.requestId, request.command, { state, data });
    try {
      this.handle(request, data => reply(ReplyState.done, data));
    } catch (error) {
      if (error instanceof Refusal) return reply(error.state, { msg: error.message });
      console.error(`${request.command} failed:`, error);
      reply(ReplyState.refused, { msg: '服务器出错了，请稍后再试' });
    }
  }

  private handle({ command, args: text, serverType }: RequestFrame, done: (data: object) => void): void {
    const args = new Arguments(text);
    if (command === 'reconnect') this.logIn(args.text('sessionId'));
    const { account, world } = this;
    if (!account) throw new Refusal('请先登录', ReplyState.loggedOut);
    const server = serverKind(serverType);
    const handler = findHandler(command, server);
    if (!handler) {
      console.warn(`No handler for ${command}.`);
      throw new Refusal('该功能暂未开放');
    }
    const handled = () => {
      catchUp(account, world);
      return handler({ account, world, args, server }) ?? {};
    };
    world.run(handled, done);
  }

  /** Binds this connection to the player of a session, and to no other. An older connection of the same player ends. */
  private logIn(session: string): void {
    const account = accountOfSession(this.world, session);
    if (!account) throw new Refusal(endOfSession(this.world, session), ReplyState.loggedOut);
    if (this.account !== account) this.left();
    if (account.link !== this) account.link?.close();
    this.account = account;
    account.link = this;
    tellAgain(account);
  }
}
