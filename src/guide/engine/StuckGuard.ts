import { TipManager } from '../../common/tips/TipManager';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { getText } from '../../core/text/LanguageMgr';
import { Events } from '../../names/Events';

const GUIDE_INBUG_TIME = 8;
const GUIDE_INBUG_CLICK_TIMES = 6;

/** Offers a way out to a player who has tapped long and often at one step. */
export class StuckGuard {
  private guideTime = 0;
  private guideClickTimes = 0;
  private taskId?: number;
  /** Its offer is on the screen. */
  private isAsking = false;

  constructor(private readonly onSkip: () => void) {}

  start(): void {
    this.stop();
    this.taskId = core.scheduler.intervalTask(() => this.count(1, 0), 1);
    core.message.on(Events.Event_ClickBtn, () => this.count(0, 1), this);
  }

  /** An offer goes with its step: taken later, it would skip another one. */
  stop(): void {
    if (this.taskId === undefined) return;
    Logger.info('[guide]CheckInBug 停止检测卡死 time:{} click:{}', this.guideTime, this.guideClickTimes);
    core.scheduler.removeTask(this.taskId);
    core.message.offOwner(this);
    if (this.isAsking) TipManager.Instance.closeWindow();
    this.taskId = undefined;
    this.guideTime = 0;
    this.guideClickTimes = 0;
    this.isAsking = false;
  }

  private count(seconds: number, clicks: number): void {
    this.guideTime += seconds;
    this.guideClickTimes += clicks;
    if (this.guideTime < GUIDE_INBUG_TIME || this.guideClickTimes < GUIDE_INBUG_CLICK_TIMES) return;
    Logger.info('[guide]CheckInBug 处理检测卡死1 time:{} click:{}', this.guideTime, this.guideClickTimes);
    // Counted anew: asking at every further tap would take the question from under the finger that answers it.
    this.guideTime = 0;
    this.guideClickTimes = 0;
    this.isAsking = true;
    TipManager.Instance.showWindow(getText('text01848'), getText('text01790'), null, () => {
      Logger.info('[guide]处理检测卡死2');
      this.isAsking = false;
      this.stop();
      this.onSkip();
    });
  }
}
