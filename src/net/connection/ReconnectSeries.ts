import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { platform } from '../../engine/platform/current';
import { Events } from '../../names/Events';
import { GameScene } from '../../names/GameScene';
import { returnToLogin } from './returnToLogin';

/** What a series needs of the connection it rebuilds. */
export interface ReconnectOwner {
  /** Opens a new socket to the address of the session. */
  reopen(onOpen: () => void): void;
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
/** Milliseconds. The server may have broken such a connection over what it was asked, and is spared for a moment. */
const BRIEF = 1000;
/** Seconds. */
const SHORT_PAUSE = 0.5;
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
  private lastOpened = -Infinity;
  private nextTask = 0;
  private answerTask = 0;

  constructor(private readonly owner: ReconnectOwner) {}

  start(): void {
    // Before the modal: it gives its requests back, and one that can't be sent would start a series of its own.
    this.isReconnecting = true;
    gcore.uiMgr.resetModal();
    const isBrief = platform().clock.elapsed() - this.lastOpened < BRIEF;
    if (!isBrief) return this.reconnect();
    gcore.uiMgr.openModal(MODAL);
    this.stepLater(this.reconnectTimes > 0 ? PAUSE : SHORT_PAUSE);
  }

  /** The current socket failed or closed. Both may be told of one attempt; one next step follows. */
  onSocketLost(): void {
    if (this.isReconnecting) this.stepLater(PAUSE);
  }

  /** Until then the modal stays: a tap would ask once more for what still waits to be sent. */
  onAnswer(): void {
    if (this.reconnectTimes > 0) gcore.uiMgr.closeModal(MODAL.requestId);
    this.reconnectTimes = 0;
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
    gcore.uiMgr.closeModal(MODAL.requestId);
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
    this.lastOpened = platform().clock.elapsed();
    this.answerTask = core.scheduler.delayTask(() => this.onSilence(), ANSWER_LIMIT);
    this.owner.bindSession(() => this.onBound());
  }

  private onBound(): void {
    this.owner.flushRetryRequestList();
    core.log.info('【重连检测动更】重连事件派发');
    this.isCatchingUp = true;
    core.message.dispatchEvent(Events.Event_Reconnect);
    this.isCatchingUp = false;
  }

  private onSilence(): void {
    if (this.reconnectTimes > 0) this.owner.close(true);
  }

  private stepLater(pause: number): void {
    if (this.nextTask === 0) this.nextTask = core.scheduler.delayTask(() => this.reconnect(), pause);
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
    this.owner.clearRetryRequestList();
  }

  private end(): void {
    this.isReconnecting = false;
    core.scheduler.removeTask(this.nextTask);
    core.scheduler.removeTask(this.answerTask);
    this.nextTask = 0;
  }
}
