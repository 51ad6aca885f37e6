import { core } from '../core/core';
import { gcore } from '../core/gcore';
import { ServerType } from '../names/ServerType';
import type { ActionRecord } from './actions/ActionRecord';
import { Actions } from './actions/Actions';
import { ConnectManager } from './connection/ConnectManager';
import type { PushListener } from './connection/PushQueue';
import { type Reply, type ReplyCallback, ReplyState } from './connection/Reply';
import { showFailure } from './connection/ReplyDesk';
import type { GatewayInfo, ServerInfo } from './connection/ServerInfo';
import type { HttpResult } from './http/HttpResult';
import { RequestBuilder } from './http/RequestBuilder';
import { maskSecrets } from './maskSecrets';
import type { AnswerTo, DataOf, ValuesFor } from './Replies';

export { Actions };

type Callback<A extends ActionRecord, V extends unknown[]> = ((reply: Reply<AnswerTo<A, NoInfer<V>>>) => void) | null;

type Query = Record<string, string | number>;

const HTTP_RETRIES = 3;

const NO_ANSWER: Reply = { state: ReplyState.Failed, data: { msg: '无法连接服务器，请稍后重试' } };

/**
 * The one way for features to talk to the game servers.
 * While the connection is down a send does nothing and its callback never runs; only the safe ways keep their requests,
 * and any way those that a tutorial insists on.
 */
export class Network {
  private static instance?: Network;

  readonly connMgr = new ConnectManager();
  private sessionId = '';
  private accountCalls = 0;
  private reconnectCallback?: (() => void) | null;

  static get Instance(): Network {
    Network.instance ??= new Network();
    return Network.instance;
  }

  /** With the request modal. Only successful replies reach the callback; failures are shown. A question that got lost is asked again. */
  send<A extends ActionRecord, const V extends ValuesFor<A['args']>>(
    action: A,
    callback?: Callback<A, V>,
    ...values: V
  ): void {
    if (this.connMgr.takes(action)) this.connMgr.send(action, callback, ...values);
  }

  sendWithoutModal<A extends ActionRecord, const V extends ValuesFor<A['args']>>(
    action: A,
    callback?: Callback<A, V>,
    ...values: V
  ): void {
    if (this.connMgr.takes(action)) this.connMgr.sendWithoutModal(action, callback, ...values);
  }

  /** As `send`, and sent again after a time-out or a reconnection, until it is answered. */
  safeSend<A extends ActionRecord, const V extends ValuesFor<A['args']>>(
    action: A,
    callback?: Callback<A, V>,
    ...values: V
  ): void {
    if (this.connMgr.isConnected()) this.connMgr.safeSend(action, callback, ...values);
    else this.connMgr.sendAfterReconnect(action, callback, true, ...values);
  }

  /** As `send`, but failed replies go to the callback, too, and are not shown. It also hears when a question is given up. */
  sendWithDirectCallback<A extends ActionRecord, const V extends ValuesFor<A['args']>>(
    action: A,
    callback?: Callback<A, V>,
    ...values: V
  ): void {
    if (this.connMgr.takes(action)) this.connMgr.sendWithDirectCallback(action, callback, ...values);
  }

  /**
   * As `send`, for what something waits on: it is kept while the connection is down, and `otherwise` runs after a refusal
   * has been shown, or when a question is given up.
   */
  ask<A extends ActionRecord, const V extends ValuesFor<A['args']>>(
    action: A,
    callback?: Callback<A, V>,
    otherwise?: (isDropped: boolean) => void,
    ...values: V
  ): void {
    const answered = either(callback, otherwise);
    if (this.connMgr.takes(action)) this.connMgr.sendWithDirectCallback(action, answered, ...values);
    else this.connMgr.sendAfterReconnect(action, answered, false, ...values);
  }

  /** As `ask`, and sent again until it is answered. */
  safeAsk<A extends ActionRecord, const V extends ValuesFor<A['args']>>(
    action: A,
    callback: Callback<A, V>,
    otherwise: () => void,
    ...values: V
  ): void {
    this.safeSendWithDirectCallback(action, either(callback, otherwise), ...values);
  }

  /** As `safeSend`, with failed replies to the callback. */
  safeSendWithDirectCallback<A extends ActionRecord, const V extends ValuesFor<A['args']>>(
    action: A,
    callback?: Callback<A, V>,
    ...values: V
  ): void {
    this.connMgr.sendRequest(action, callback, true, true, true, ...values);
  }

  /** One listener a command: a later one takes the place of an earlier one. */
  addPushListener<A extends ActionRecord>(action: A, listener: (push: { data: DataOf<A['command']> }) => void): void {
    this.connMgr.addPushListener(action.command, listener);
  }

  /** With `own`, a listener that has taken its place stays. */
  removePushListener(action: ActionRecord, own?: PushListener): void {
    this.connMgr.removePushListener(action.command, own);
  }

  /** Re-points the shared record: every later send of it goes to the new kind of server. */
  changeServerType(action: ActionRecord, serverType: ServerType): void {
    action.serverType = serverType;
  }

  /** Connects with the records of a login. The callback runs once, when the server has taken the session. */
  buildConnect(gateway: GatewayInfo, gameServer: ServerInfo, callback?: (() => void) | null): void {
    core.log.info('[net] buildConnect sessionId:*** wssUrl:{}', gateway.wssUrl);
    this.sessionId = gateway.sessionId;
    this.reconnectCallback = callback;
    this.connMgr.setServerInfo(ServerType.GameServer, gameServer);
    this.connMgr.setServerInfo(ServerType.Gateway, gateway);
    this.connMgr.setSessionId(gateway.sessionId);
    this.connMgr.open(gateway.wssUrl, () => this.reconnect());
  }

  /** Opens a new socket for the session of `buildConnect`. The callback takes the place of an earlier one. */
  connectAgain(callback: () => void): void {
    this.reconnectCallback = callback;
    this.connMgr.reopen(() => this.reconnect());
  }

  reconnect(): void {
    if (this.connMgr.isConnected()) core.log.info('[net] reconnect');
    this.getPlayerInfo();
  }

  /** Binds the socket to the session; the name is an old one. */
  getPlayerInfo(): void {
    this.safeSend(Actions.Reconnect, reply => this.handleReconnect(reply), this.sessionId);
  }

  /** Makes a developer's account. Exactly one of the callbacks runs; after a failure the player has been told why. */
  regist(
    url: string,
    userName: string,
    password: string,
    source: string,
    callback?: () => void,
    onFail?: () => void,
  ): void {
    this.callAccount(url, 'user@createUser', { userName, password, yx: source }, () => callback?.(), onFail);
  }

  /**
   * Logs a developer's account in and connects. The callback runs when the server has taken the session; `onFail`, when
   * the gateway gives none, which the player has been told by then.
   */
  login(
    url: string,
    userName: string,
    password: string,
    ip: string | number,
    port: string | number,
    callback?: () => void,
    onFail?: () => void,
  ): void {
    const connect = ({ gateway, gameServer }: Reply['data']) => this.buildConnect(gateway, gameServer, callback);
    this.callAccount(url, 'user@login', { userName, password, ip, port }, connect, onFail);
  }

  /** One GET of an address that carries its own query. Exactly one of the callbacks runs. */
  async httpSend(url: string, callback: (text: string) => void, retry = false, onFail?: () => void): Promise<void> {
    let result = await get(url);
    for (let count = 1; retry && !result.isSucc && count <= HTTP_RETRIES; count++) {
      core.log.info('[http]httpSend retry err:{}, retryCount:{}', result.err, count);
      result = await get(url);
    }
    if (succeeded(result)) callback(result.text);
    else onFail?.();
  }

  private handleReconnect(reply: Reply): void {
    core.log.info('[net] handleReconnect data : {}', maskSecrets(JSON.stringify(reply)));
    const callback = this.reconnectCallback;
    this.reconnectCallback = undefined;
    callback?.();
  }

  private async callAccount(
    url: string,
    command: string,
    values: Query,
    onSuccess: (data: Reply['data']) => void,
    onFail?: () => void,
  ): Promise<void> {
    const call = ++this.accountCalls;
    const request = RequestBuilder.newBuilder().setUrl(url).addParam('command', command);
    for (const [name, value] of Object.entries(values)) request.addParam(name, encodeURIComponent(value));
    const result = await request.sendAsync();
    const reply = succeeded(result) ? parseReply(result.text) : NO_ANSWER;
    if (reply.state === ReplyState.Success) return onSuccess(reply.data);
    // Who has tried again meanwhile waits for the answer to that.
    if (reply.data?.msg && call === this.accountCalls) gcore.uiMgr.toast(reply.data.msg);
    onFail?.();
  }
}

/** Takes success to the one, and shows a failure before the other hears of it. */
function either(callback?: ReplyCallback | null, otherwise?: (isDropped: boolean) => void): ReplyCallback {
  return reply => {
    if (reply.state === ReplyState.Success) return callback?.(reply);
    showFailure(reply);
    if (reply.state !== ReplyState.LoggedOut) otherwise?.(reply.state === ReplyState.Dropped);
  };
}

function get(url: string): Promise<HttpResult> {
  return RequestBuilder.newBuilder().setUrl(url).sendAsync();
}

function succeeded({ isSucc, text, err }: HttpResult): boolean {
  core.log.info('httpEcho isSucc:{}, ret:{}', isSucc, maskSecrets(text));
  if (!isSucc) core.log.info('httpError{}', err);
  return isSucc;
}

function parseReply(text: string): Reply {
  try {
    return JSON.parse(text) ?? {};
  } catch (error) {
    core.log.error(error as Error, 'httpEcho is no reply:{}', maskSecrets(text));
    return NO_ANSWER;
  }
}
