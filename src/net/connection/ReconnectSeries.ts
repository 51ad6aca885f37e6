import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { platform } from '../../engine/platform/current';
import { Events } from '../../names/Events';
import { GameScene } from '../../names/GameScene';
import type { ModalEntry } from './RequestInfo';
import { returnToLogin } from './returnToLogin';

/** What a series needs of the connection it rebuilds. */
export interface ReconnectOwner {
  /** Opens a new socket to the address of the session. */
  reopen(onOpen: () => void): void;
  closeSocket(): void;
  /** Binds the new socket to the session. The callback runs when the server has agreed. */
  bindSession(onBound: () => void): void;
  /** Sends what waited for the connection. */
  flushRetryRequestList(): void;
  clearRetryRequestList(): void;
  /** Closes the socket and begins again. */
  close(needReconnect: boolean): void;
}

const TAG = 'cmgr';
const MAX_TIMES = 5;
/** Seconds between a failed attempt and the next. */
const PAUSE = 3;
/** So many connections in a row may break soon after everyone has asked anew. */
const MAX_BRIEF = 10;
/** Milliseconds: before a player could tap a wait away. */
const BRIEF = 5000;
/** Seconds that a server has for its first frame on a new socket. */
const ANSWER_LIMIT = 10;
const MODAL = { requestId: 0, command: 'reconnectModal' };

/** Rebuilds a lost connection while the player is in the main scene, and gives up after five attempts. */
export class ReconnectSeries {
  isReconnecting = false;
  /** Everyone asks anew for what he may have missed. */
  isCatchingUp = false;
  /** Attempts since the last frame from the server: a socket that opens and stays silent is a failed one, too. */
  private reconnectTimes = 0;
  private briefTimes = 0;
  private lastCatchUp = -Infinity;
  private nextTask = 0;
  private answerTask = 0;

  constructor(private readonly owner: ReconnectOwner) {}

  /** One of the questions may be what breaks the connections. */
  get isTroubled(): boolean {
    return this.briefTimes >= MAX_BRIEF;
  }

  start(): void {
    this.briefTimes = platform().clock.elapsed() - this.lastCatchUp < BRIEF ? this.briefTimes + 1 : 0;
    // Before the modal: it gives its requests back, and one that can't be sent would start a series of its own.
    this.isReconnecting = true;
    gcore.uiMgr.resetModal();
    if (this.reconnectTimes === 0 && !this.isTroubled) this.reconnect();
    else this.stepLater();
  }

  /** The current socket failed or closed. Both may be told of one attempt; one next step follows. */
  onSocketLost(): void {
    if (this.isReconnecting) this.stepLater();
  }

  /** Until then the modal stays: a tap would ask once more for what still waits to be sent. */
  onAnswer(): void {
    if (this.reconnectTimes > 0) gcore.uiMgr.closeModal(MODAL.requestId);
    this.reconnectTimes = 0;
  }

  /** The modal has been reset, maybe by a tap. It comes back while the connection is away. */
  onGivenBack(entries: readonly ModalEntry[]): void {
    const hasWaited = entries.some(({ requestId }) => requestId === MODAL.requestId);
    if (hasWaited && this.reconnectTimes > 0) gcore.uiMgr.openModal(MODAL);
  }

  /** For a new login, which opens its own socket. */
  stop(): void {
    gcore.uiMgr.closeModal(MODAL.requestId);
    this.reconnectTimes = 0;
    this.end();
  }

  reconnect(): void {
    this.nextTask = 0;
    if (gcore.uiMgr.sceneName !== GameScene.Main) return this.abandon();
    core.message.dispatchEvent(Events.Event_StartReconnect);
    core.log.tag(TAG, '进行重连');
    gcore.uiMgr.openModal(MODAL);
    this.reconnectTimes++;
    if (this.reconnectTimes > MAX_TIMES) return this.giveUp();
    if (this.reconnectTimes > 1) core.log.tag(TAG, '正在尝试重连');
    this.owner.reopen(() => this.onOpen());
  }

  private onOpen(): void {
    core.log.info('reconnect succ');
    if (this.reconnectTimes > 1) gcore.uiMgr.toast('重连成功');
    this.end();
    this.answerTask = core.scheduler.delayTask(() => this.onSilence(), ANSWER_LIMIT);
    this.owner.bindSession(() => this.onBound());
  }

  private onBound(): void {
    this.lastCatchUp = platform().clock.elapsed();
    this.owner.flushRetryRequestList();
    core.log.info('【重连检测动更】重连事件派发');
    this.isCatchingUp = true;
    core.message.dispatchEvent(Events.Event_Reconnect);
    this.isCatchingUp = false;
  }

  private onSilence(): void {
    if (this.reconnectTimes > 0) this.owner.close(true);
  }

  private stepLater(): void {
    if (this.nextTask !== 0) return;
    gcore.uiMgr.openModal(MODAL);
    this.nextTask = core.scheduler.delayTask(() => this.reconnect(), PAUSE);
  }

  private giveUp(): void {
    core.log.tag(TAG, '重连失败');
    this.abandon();
    returnToLogin();
    gcore.uiMgr.toast('网络连接失败，请重新登录');
  }

  private abandon(): void {
    gcore.uiMgr.closeModal(MODAL.requestId);
    this.reconnectTimes = 0;
    this.end();
    this.owner.closeSocket();
    this.owner.clearRetryRequestList();
  }

  private end(): void {
    this.isReconnecting = false;
    core.scheduler.removeTask(this.nextTask);
    core.scheduler.removeTask(this.answerTask);
    this.nextTask = 0;
  }
}
