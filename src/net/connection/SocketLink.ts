import { core } from '../../core/core';
import { RandomUtil } from '../../core/util/RandomUtil';
import { hostTraits } from '../hostTraits';
import type { SocketResponse } from '../SocketResponse';
import { type CloseInfo, WebSocketClient } from '../WebSocketClient';

/** What the one socket reports. Nothing comes from a socket that was replaced or closed from this side. */
export interface LinkOwner {
  onClose(): void;
  onError(): void;
  onMessage(response: SocketResponse): void;
}

const TAG = 'cmgr';
const NAME_LENGTH = 4;
/** Seconds in which a socket must open. Some networks swallow the attempt and never say so. */
const OPEN_LIMIT = 10;

/** The one socket of the session, and its replacement by the next one. */
export class SocketLink {
  /** Address of the session, kept for later attempts. */
  url = '';
  socketClient?: WebSocketClient;
  private onConnectCallback?: () => void;
  private limitTask = 0;

  constructor(private readonly owner: LinkOwner) {}

  /** The callback runs once, when the socket opens. Another `open` or a `close` before that drops it. */
  open(url: string, callback?: () => void): void {
    const isReplacing = this.socketClient !== undefined;
    const client = this.replace(url, callback);
    core.log.tag(TAG, '正在建立连接#{}#{}', client.name, url);
    core.scheduler.delayTask(() => this.connect(client), isReplacing ? hostTraits().reopenDelay : 0);
  }

  /** As `open`, at once, and completes when the socket opens. */
  async openAsync(url: string): Promise<void> {
    await this.replace(url).connectAsync(url);
  }

  close(): void {
    core.scheduler.removeTask(this.limitTask);
    this.onConnectCallback = undefined;
    this.socketClient?.close();
    this.socketClient = undefined;
  }

  isConnected(): boolean {
    return this.socketClient?.isConnected() ?? false;
  }

  private replace(url: string, callback?: () => void): WebSocketClient {
    this.close();
    this.url = url;
    this.onConnectCallback = callback;
    const client = new WebSocketClient(RandomUtil.randomStr(NAME_LENGTH));
    client.onConnected = () => this.onConnected(client);
    client.onClosed = (_, info) => this.onClosed(client, info);
    client.onError = (_, reason) => this.onFailed(client, reason);
    client.onMessage = response => this.owner.onMessage(response);
    this.socketClient = client;
    return client;
  }

  private connect(client: WebSocketClient): void {
    if (client !== this.socketClient) return;
    core.log.tag(TAG, '正在建立连接 delay#{}#{}', client.name, this.url);
    this.limitTask = core.scheduler.delayTask(() => this.onTimeout(client), OPEN_LIMIT);
    try {
      client.connect(this.url);
    } catch (error) {
      this.onFailed(client, String(error));
    }
  }

  private onConnected(client: WebSocketClient): void {
    core.scheduler.removeTask(this.limitTask);
    core.log.tag(TAG, '连接成功#{}#{}', client.name, 'open');
    const callback = this.onConnectCallback;
    this.onConnectCallback = undefined;
    callback?.();
  }

  private onClosed(client: WebSocketClient, { code, reason }: CloseInfo): void {
    core.scheduler.removeTask(this.limitTask);
    core.log.tag(TAG, '连接关闭#{}#{}#{}', client.name, code, reason);
    if (client === this.socketClient) this.owner.onClose();
  }

  private onTimeout(client: WebSocketClient): void {
    client.close();
    this.onFailed(client, 'timeout');
  }

  private onFailed(client: WebSocketClient, reason: string): void {
    core.scheduler.removeTask(this.limitTask);
    core.log.tag(TAG, '网络错误#{}#{}', client.name, reason);
    if (client === this.socketClient) this.owner.onError();
  }
}
