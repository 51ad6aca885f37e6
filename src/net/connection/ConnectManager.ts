import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Events } from '../../names/Events';
import { GameScene } from '../../names/GameScene';
import type { ServerType } from '../../names/ServerType';
import type { ActionRecord } from '../actions/ActionRecord';
import { Actions } from '../actions/Actions';
import { isQuestion } from '../actions/isQuestion';
import { type ArgumentValue, fillArguments, holdsSeparator } from '../frame/argumentText';
import { encodeRequest, encodeTextRequest } from '../frame/requestFrame';
import { hostTraits } from '../hostTraits';
import { maskSecrets } from '../maskSecrets';
import type { SocketResponse } from '../SocketResponse';
import { type PushListener, PushQueue } from './PushQueue';
import { ReconnectSeries } from './ReconnectSeries';
import { type Reply, type ReplyCallback, ReplyState } from './Reply';
import { ReplyDesk, settle } from './ReplyDesk';
import type { ModalEntry, RequestInfo } from './RequestInfo';
import type { ServerInfo } from './ServerInfo';
import { SessionKeeper } from './SessionKeeper';
import { SocketLink } from './SocketLink';

const TAG = 'cmgr';
const NOT_SENT = -1;
/** Time-outs since the last reconnection that are borne. */
const MAX_TIMEOUTS = 2;
/** So often a question is sent at most: the server may have no answer to it, or break on it. The last try is for a new connection. */
const MAX_TRIES = 3;

/** Seconds after a refusal. */
const SECOND_TRY = 1;

type Callback = ReplyCallback | null | undefined;

const isRefusal = ({ state }: Reply): boolean => state === ReplyState.Failed || state === ReplyState.ErrorCode;

const isKept = ({ needRetry, triesLeft }: RequestInfo): boolean => needRetry || triesLeft > 0;

/** The one session with the game servers: numbers and sends requests, and keeps those that must survive a lost connection. */
export class ConnectManager {
  /** What must not get lost at present, as nobody can ask for it again: a tutorial holds the controls. */
  insistsOn?: (command: string, isSafe?: boolean) => boolean;
  private readonly link = new SocketLink(this);
  private readonly replies = new ReplyDesk();
  private readonly pushes = new PushQueue();
  private readonly series = new ReconnectSeries(this);
  private readonly keeper = new SessionKeeper(this);
  private readonly serverInfoMap = new Map<ServerType, ServerInfo>();
  private retryRequestInfoList: (RequestInfo & { requestId: number })[] = [];
  /** Commands on which the player waits on after a tap, or has done so in vain: none was answered since. */
  private readonly waitedOn = new Set<string>();
  private requestId = 0;
  private bindRequestId = 0;
  private networkTimeoutTimes = 0;
  private sessionId = '';
  /** The player has left. What his closing screens still send must not bring his session back. */
  private hasEnded = false;

  constructor() {
    core.scheduler.frameTask(this.update, this);
  }

  setServerInfo(serverType: ServerType, info: ServerInfo): void {
    this.serverInfoMap.set(serverType, info);
  }

  getServerInfo(serverType: ServerType): ServerInfo | undefined {
    return this.serverInfoMap.get(serverType);
  }

  setSessionId(sessionId: string): void {
    this.sessionId = sessionId;
  }

  isConnected(): boolean {
    return this.link.isConnected();
  }

  /** Whether it is of any use to send this now: it goes out, or is kept until it can. */
  takes({ command }: ActionRecord): boolean {
    return this.isConnected() || !!this.insistsOn?.(command);
  }

  /** Each way of sending answers the request's id, or -1 when nothing was sent. */
  send(command: ActionRecord, callback?: Callback, ...args: ArgumentValue[]): number {
    return this.sendRequest(command, callback, true, false, false, ...args);
  }

  /** Failed replies, too, go to the callback. */
  sendWithDirectCallback(command: ActionRecord, callback?: Callback, ...args: ArgumentValue[]): number {
    return this.sendRequest(command, callback, true, false, true, ...args);
  }

  sendWithoutModal(command: ActionRecord, callback?: Callback, ...args: ArgumentValue[]): number {
    return this.sendRequest(command, callback, false, false, false, ...args);
  }

  /** Sent again after a time-out or a reconnection. */
  safeSend(command: ActionRecord, callback?: Callback, ...args: ArgumentValue[]): number {
    return this.sendRequest(command, callback, true, true, false, ...args);
  }

  /**
   * For what must not get lost while the connection is down. Does not start a reconnection by itself. Without `needRetry`,
   * a deed is sent only once, and the callback hears of failures, too.
   */
  sendAfterReconnect(command: ActionRecord, callback: Callback, needRetry: boolean, ...args: ArgumentValue[]): void {
    if (this.refuses(command, args)) return;
    const triesLeft = needRetry || isQuestion(command) ? MAX_TRIES : 1;
    const flags = { modalEnable: true, needRetry, triesLeft, directCallback: !needRetry };
    this.handleFailRequest({ command, callback, args, ...flags });
  }

  sendRequest(
    command: ActionRecord,
    callback: Callback,
    modalEnable: boolean,
    needRetry: boolean,
    directCallback: boolean,
    ...args: ArgumentValue[]
  ): number {
    if (this.refuses(command, args)) return NOT_SENT;
    // Nobody waits for what is asked because of a reconnection, and after the next one it is asked anew.
    const isWaitedFor = modalEnable && !this.series.isCatchingUp;
    const isInsistedOn = !!this.insistsOn?.(command.command, needRetry);
    const isSafe = needRetry || isInsistedOn;
    const request = {
      command,
      callback,
      args,
      modalEnable: isWaitedFor,
      needRetry: isSafe,
      triesLeft: isSafe || (isWaitedFor && isQuestion(command)) ? MAX_TRIES : 0,
      directCallback,
    };
    // Who has chosen a name that is taken is told at once.
    return this.transmit(isInsistedOn && command !== Actions.SetName ? this.askedTwice(request) : request);
  }

  addPushListener(command: string, listener: PushListener): void {
    this.pushes.addPushListener(command, listener);
  }

  removePushListener(command: string, own?: PushListener): void {
    this.pushes.removePushListener(command, own);
  }

  discardRequest(requestId: number): void {
    this.replies.discard(requestId);
  }

  /**
   * Takes back what the request modal has stopped waiting for: a question is asked again. Who taps the wait for a deed away
   * waits on, as it may have been done and paid for. So he does at the second tap for what is safe: asked anew at each, a slow
   * server would never let him in. For a question he waits on once: a line that stands still comes back, or is rebuilt at the
   * third time-out, but a server may have no answer.
   */
  setRequestTimeout(entries: readonly ModalEntry[]): void {
    const inVain = new Set(this.waitedOn);
    const isGivenUp = ({ command, needRetry, triesLeft }: RequestInfo) =>
      isQuestion(command) && !needRetry && (triesLeft === 0 || inVain.has(command.command));
    for (const entry of entries) {
      const { requestId, command, requestInfo } = entry;
      if (!requestInfo) {
        this.discardRequest(requestId);
      } else if (this.mayRepeat(requestInfo)) {
        this.replies.forget(requestId);
        this.transmit(requestInfo);
      } else if (isGivenUp(requestInfo)) {
        this.replies.drop(requestInfo);
      } else if (this.isConnected()) {
        this.waitedOn.add(command);
        gcore.uiMgr.openModal(entry);
      } else {
        this.discardRequest(requestId);
        gcore.uiMgr.toast('没有收到回应，刚才的操作可能已经完成');
      }
    }
  }

  recordNetworkTimeout(): void {
    // Only there a closed connection is rebuilt. A login has limits of its own.
    if (gcore.uiMgr.sceneName !== GameScene.Main) return;
    this.networkTimeoutTimes++;
    if (this.networkTimeoutTimes <= MAX_TIMEOUTS) return;
    core.log.tag(TAG, '网络超时');
    this.networkTimeoutTimes = 0;
    this.close(true);
  }

  /** Keeps a request until the next reconnection, if it is one to be kept. A new one stands behind all that went out. */
  handleFailRequest(info: RequestInfo): void {
    if (isKept(info)) this.retryRequestInfoList.push({ ...info, requestId: info.requestId ?? this.requestId + 1 });
  }

  /** The oldest first, whatever the order in which they came back: the last saved state must arrive last. */
  flushRetryRequestList(): void {
    const waiting = this.retryRequestInfoList.sort((a, b) => a.requestId - b.requestId);
    this.retryRequestInfoList = [];
    for (const info of waiting) {
      try {
        this.transmit(info);
      } catch (error) {
        core.log.error(error as Error, 'retry send request error.');
      }
    }
  }

  clearRetryRequestList(): void {
    this.retryRequestInfoList = [];
  }

  /** Begins a new session: what waited for the one before is dropped. The callback runs once, when the socket opens. */
  open(url: string, callback?: () => void): void {
    this.forgetSession();
    this.link.open(url, callback);
  }

  /** As `open`, and completes when the socket opens. */
  openAsync(url: string): Promise<void> {
    this.forgetSession();
    return this.link.openAsync(url);
  }

  /** Opens a new socket for the same session. */
  reopen(callback: () => void): void {
    this.link.open(this.link.url, callback);
  }

  closeSocket(): void {
    this.link.close();
  }

  /** Nothing of the session is heard any more. */
  endSession(): void {
    this.forgetSession();
    this.hasEnded = true;
    this.closeSocket();
  }

  close(needReconnect: boolean): void {
    const { isReconnecting } = this.series;
    core.log.tag(TAG, '关闭连接# needReconnect:{}  isReconnecting:{}', needReconnect, isReconnecting);
    if (isReconnecting) return core.log.tag(TAG, '正在重新连接，无需关闭当前socket');
    this.closeSocket();
    // Without an address there was no session: the game is played without a server.
    if (needReconnect && this.link.url && !this.hasEnded) this.series.start();
  }

  bindSession(onBound: () => void): void {
    const bound = () => {
      this.networkTimeoutTimes = 0;
      onBound();
    };
    this.bindRequestId = this.sendWithoutModal(Actions.Reconnect, bound, this.sessionId);
  }

  sendHeartbeat(): void {
    this.sendWithoutModal(Actions.GameHeartbeat);
  }

  checkNetwork(): void {
    this.link.socketClient?.sendPing();
  }

  onClose(): void {
    if (this.series.isReconnecting) this.series.onSocketLost();
    else this.close(true);
  }

  onError(): void {
    core.message.dispatchEvent(Events.Event_Connect_Error);
    this.series.onSocketLost();
  }

  onMessage(response: SocketResponse): void {
    this.series.onAnswer();
    if (gcore.config.compress) response.decompress();
    const { requestId, command } = response;
    core.log.tag(TAG, 'recv#{}#{}#{}', requestId, command, maskSecrets(response.getTextContent()));
    if (requestId === 0) return this.pushes.add(response);
    this.waitedOn.delete(command);
    gcore.uiMgr.closeModal(requestId);
    gcore.statMgr?.recordReturnRequest(requestId);
    this.replies.answer(response);
  }

  private update(): void {
    if (!this.isConnected()) return;
    this.pushes.dispatch();
    this.keeper.beat();
  }

  private mayRepeat(info: RequestInfo): boolean {
    return this.isConnected() ? info.triesLeft > 1 : isKept(info);
  }

  private refuses({ command }: ActionRecord, args: readonly ArgumentValue[]): boolean {
    if (!holdsSeparator(args)) return false;
    core.log.error('[cmgr] {} can not carry a value that holds "&"', command);
    return true;
  }

  /** The same, asked once more before its refusal is told. */
  private askedTwice(request: RequestInfo): RequestInfo {
    const { callback, directCallback } = request;
    const answered = (reply: Reply) => {
      if (!isRefusal(reply)) return settle(reply, callback, directCallback ? callback : null);
      const { sessionId } = this;
      // Another player may have logged in meanwhile.
      core.scheduler.delayTask(() => sessionId === this.sessionId && this.transmit(request), SECOND_TRY);
    };
    return { ...request, callback: answered, directCallback: true };
  }

  private transmit(request: RequestInfo): number {
    const { command, serverType } = request.command;
    if (!this.isConnected()) {
      core.log.tag(TAG, '未能连接到服务器#{}', command);
      return this.failAndReconnect(request);
    }
    const server = this.serverInfoMap.get(serverType);
    if (!server) core.log.tag(TAG, '服务器信息为空#{}#{}', command, serverType);
    if (!server || this.mustWaitForSession(request)) {
      this.handleFailRequest(request);
      return NOT_SENT;
    }
    return this.transmitTo(server, request);
  }

  private transmitTo(server: ServerInfo, request: RequestInfo): number {
    const { command, args: template, serverType } = request.command;
    const args = fillArguments(template, request.args);
    const requestId = ++this.requestId;
    gcore.statMgr?.recordSendRequest(requestId);
    // Before the write: an answer can't come sooner than its request is known.
    this.replies.expect(requestId, request);
    if (!this.write(server, requestId, command, args)) {
      this.replies.forget(requestId);
      core.log.tag(TAG, '发送请求失败#{}', command);
      return this.failAndReconnect(request);
    }
    const requestInfo = { ...request, requestId, triesLeft: request.triesLeft - 1 };
    if (request.modalEnable) gcore.uiMgr.openModal({ requestId, command, requestInfo });
    core.log.tag(TAG, 'send#{}#{}#{}#{}', command, requestId, maskSecrets(args), serverType);
    return requestId;
  }

  private write({ serverId, serverType }: ServerInfo, requestId: number, command: string, args: string): boolean {
    const client = this.link.socketClient!;
    if (hostTraits().textRequests)
      return client.sendText(encodeTextRequest(serverId, serverType, requestId, command, args));
    return client.send(encodeRequest(serverId, serverType, requestId, command, args));
  }

  private failAndReconnect(request: RequestInfo): number {
    this.handleFailRequest(request);
    this.close(true);
    return NOT_SENT;
  }

  /** While the new socket is being bound, safe requests queue up behind the older ones. */
  private mustWaitForSession({ needRetry }: RequestInfo): boolean {
    return needRetry && this.replies.isWaiting(this.bindRequestId);
  }

  private forgetSession(): void {
    this.hasEnded = false;
    this.series.stop();
    this.replies.clear();
    this.pushes.clear();
    this.clearRetryRequestList();
  }
}
