import { BattleManager } from '../../common/battle/BattleManager';
import { showsNew } from '../../common/screen/secondTap';
import { askThen } from '../../common/tips/askThen';
import { TipManager } from '../../common/tips/TipManager';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { PipeiRecord } from '../../model/records/match/MatchRecord';
import { Actions, Network } from '../../net/Network';

const WAITING_TEXTS = ['text02065', 'text02066', 'text02067', 'text02068'];
const TICK = 0.35;
/** Seconds from a pairing to its match, and from there until the screen behind is idle again. */
const ENTRY_DELAY = 1;
const RESET_DELAY = 2;

/** The user's place in the server's queue, from the sign-up into the match. */
export class MatchQueue {
  state: 'idle' | 'queued' | 'matched' = 'idle';
  private taskId?: number;
  /** The server may have him in its queue, also when its answer has got lost. */
  private hasAsked = false;
  private isGone = false;

  /** @param showText writes on the match button */
  constructor(private readonly showText: (text: string) => void) {
    Network.Instance.addPushListener(Actions.KFPvpPush, ({ data: { schedule } }) => {
      if (schedule?.state === 1) this.enter(schedule);
      else if (schedule?.state === 0) this.giveUp(schedule.message);
    });
  }

  signUp(): void {
    this.hasAsked = true;
    Network.Instance.send(Actions.KFPvpSignUp, () => {
      if (!this.isGone && this.state === 'idle') this.wait();
      // Another press leaves the queue again.
      showsNew();
    });
  }

  cancel(then?: () => void): void {
    const left = () => {
      this.becomeIdle();
      if (!this.isGone) then?.();
    };
    // A server that has ended the wait refuses, and its word of that may have got lost: nothing else would let him go.
    const refused = () => {
      if (this.state !== 'queued') return;
      this.becomeIdle();
      this.hasAsked = true;
    };
    Network.Instance.ask(Actions.KFPvpCancelSignUp, left, refused);
  }

  /** Whoever waits is asked first. */
  leave(go: () => void): void {
    if (this.state === 'queued') askThen(getText('text02052'), () => this.cancel(go));
    else go();
  }

  becomeIdle(): void {
    this.state = 'idle';
    this.hasAsked = false;
    core.scheduler.removeTask(this.taskId);
    if (!this.isGone) this.showText(getText('text02069'));
  }

  destroy(): void {
    this.isGone = true;
    if (this.hasAsked && this.state !== 'matched') this.cancel();
    core.scheduler.removeTask(this.taskId);
    Network.Instance.removePushListener(Actions.KFPvpPush);
  }

  private wait(): void {
    let ticks = 0;
    const tick = () => this.showText(getText(WAITING_TEXTS[ticks++ % WAITING_TEXTS.length]));
    this.state = 'queued';
    this.taskId = core.scheduler.intervalTask(tick, TICK);
    tick();
  }

  private giveUp(message: string): void {
    gcore.uiMgr.toast(message);
    this.becomeIdle();
  }

  /** The match is entered also when the screen closes meanwhile. */
  private enter(schedule: PipeiRecord): void {
    if (this.state === 'matched') return;
    this.state = 'matched';
    TipManager.Instance.closeWindow();
    core.scheduler.delayTask(() => {
      BattleManager.Instance.createPipeiMatch(schedule);
      core.scheduler.delayTask(() => this.becomeIdle(), RESET_DELAY);
    }, ENTRY_DELAY);
  }
}
