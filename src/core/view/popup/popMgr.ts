import { Node } from '../../../engine/scene/Node';
import { Events } from '../../../names/Events';
import { popType, type popWeight } from '../../../names/screens/popups';
import { core } from '../../core';
import { Logger } from '../../log/Logger';
import { toError } from '../../log/stackText';
import { slots } from '../../slots';

/** Says that all waiting windows have lost their reason. */
export const POPUPS_CLEAR = 'PopMgrClear';

/**
 * Opens the window, which calls `closePopup` in the end. A null, also one that comes later, says that there is no window
 * after all.
 */
// biome-ignore lint/suspicious/noExplicitAny: each window takes its own values
export type PopupOpener = (...args: any[]) => unknown;

interface Popup {
  type: popType;
  weight: popWeight;
  popupFunc: PopupOpener;
  args: unknown[];
  isDropped?: boolean;
  window?: Node;
}

/** These may wait more than once. */
const canOverlapTypes = [popType.dropCommnReward, popType.dropCoach];

/** Seconds in which windows of one occasion come together before the first opens. */
const GATHER_TIME = 0.25;
const AFTER_GUIDE = 1;

/**
 * Windows that open by themselves, one at a time and the highest weight first, none during a match or while a tutorial has
 * switched the queue off. Each of them calls `closePopup` when it closes.
 */
export class popMgr {
  private static instance?: popMgr;

  static get Instance(): popMgr {
    popMgr.instance ??= new popMgr();
    return popMgr.instance;
  }

  private queue: Popup[] = [];
  private opened?: Popup;
  private inGuide = false;

  constructor() {
    core.message.keepOn(POPUPS_CLEAR, this.clearPopWindow, this);
  }

  /** The window whose turn it is, while it is there. */
  get openWindow(): Node | undefined {
    const window = this.opened?.window;
    return window?.isValid ? window : undefined;
  }

  /** Not with the rise of strength: that goes by itself, and lets touches through to what lies beneath. */
  get awaitsPlayer(): boolean {
    return this.opened?.type !== popType.upBattle;
  }

  /** Whether a window has its turn or is about to get it. One that a tutorial holds back may have to wait for long. */
  get isBusy(): boolean {
    const isClosed = this.opened?.window?.isValid === false;
    return (this.queue.length > 0 && !this.inGuide) || (!!this.opened && !isClosed);
  }

  /** One window of a type waits at a time; the gains of waiting rises of strength (`args`: value before, gain) are summed. */
  addPopup(type: popType, weight: popWeight, popupFunc: PopupOpener, args: unknown[] = []): void {
    Logger.info('[popmgr]:此时待弹窗首类型为{}', this.queue.length ? `：${this.queue[0]!.type}` : '空');
    Logger.info('[popmgr]:添加弹窗类型：{}', type);
    const waiting = canOverlapTypes.includes(type) ? undefined : this.queue.find(popup => popup.type === type);
    if (waiting && type === popType.upBattle) {
      waiting.args = [waiting.args[0], Number(waiting.args[1]) + Number(args[1])];
      return;
    }
    if (waiting) return Logger.info('[popmgr]:类型{}已在队列中，不再添加', type);
    this.queue.push({ type, weight, popupFunc, args });
    this.queue.sort((a, b) => b.weight - a.weight);
    this.checkNextPopupWithtime();
  }

  /** For the window that closes: the next one opens at once. Windows that did not come through the queue call it, too. */
  closePopup(): void {
    this.opened = undefined;
    this.checkNextPopup();
  }

  clearPopWindow(): void {
    this.queue = [];
    if (this.opened) this.opened.isDropped = true;
    this.opened = undefined;
  }

  /** Nothing opens until `enable`. */
  disable(): void {
    Logger.info('[popmgr]:disable');
    this.inGuide = true;
  }

  enable(): void {
    this.inGuide = false;
    Logger.info('[popmgr]:enable');
    core.scheduler.delayTask(this.checkNextPopup, AFTER_GUIDE, this);
  }

  /** Looks in a moment whether one may open: what has held it back may be over. */
  checkNextPopupWithtime(): void {
    core.message.off(Events.Event_Battle_End, this.checkNextPopupWithtime, this);
    core.scheduler.delayTask(this.checkNextPopup, GATHER_TIME, this);
  }

  private checkNextPopup(): void {
    if (this.inGuide) return Logger.info('[popmgr]处于引导中，中止打开');
    // One that was closed from outside has not said so.
    if (this.opened?.window?.isValid === false) this.opened = undefined;
    if (this.opened || !this.queue.length) return;
    if (slots.inBattle?.()) {
      Logger.info('[popmgr] 战斗中，中止弹出类型:{}', this.queue[0]!.type);
      core.message.keepOn(Events.Event_Battle_End, this.checkNextPopupWithtime, this);
      return;
    }
    this.opened = this.queue.shift();
    void this.open(this.opened!);
  }

  private async open(popup: Popup): Promise<void> {
    const scene = core.uiMgr.currScene;
    let window: unknown = null;
    try {
      window = await popup.popupFunc(...popup.args);
    } catch (error) {
      Logger.error(toError(error), 'checkNextPopup error');
    }
    if (window instanceof Node) popup.window = window;
    // All windows were dropped while this one was loading.
    if (popup.isDropped && window instanceof Node) window.destroy();
    if (window !== null || this.opened !== popup) return;
    // Its scene has ended before it was there: it opens in the next one.
    if (scene !== core.uiMgr.currScene) this.queue.unshift(popup);
    // Nobody will close a window that did not open.
    this.closePopup();
  }
}
