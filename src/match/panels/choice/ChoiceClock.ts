import { core } from '../../../core/core';
import { DateUtil } from '../../../core/util/DateUtil';

/** The client waits so many seconds longer than the server, which has chosen by then. */
const GRACE = 1;

/** The time that the server gives for a choice. It runs in real time; its display may outlast its timeout. */
export class ChoiceClock {
  private taskId?: number;
  private countdownTaskId?: number;

  /** With no time left, `onTimeout` runs at once. */
  arm(ms: number, onTimeout: () => void): void {
    this.disarm();
    if (!(ms > 0)) return onTimeout();
    const expire = () => {
      this.taskId = undefined;
      onTimeout();
    };
    this.taskId = core.scheduler.delayTask(expire, ms / DateUtil.SEC_MS + GRACE);
  }

  disarm(): void {
    if (this.taskId !== undefined) core.scheduler.removeTask(this.taskId);
    this.taskId = undefined;
  }

  /** Tells the whole seconds that are left, now and every second, down to 0. */
  display(ms: number, show: (seconds: number) => void): void {
    this.stopDisplay();
    show(Math.max(0, Math.ceil(ms / DateUtil.SEC_MS)));
    if (ms > 0) this.countdownTaskId = core.scheduler.delayTask(() => this.display(ms - DateUtil.SEC_MS, show), 1);
  }

  stopDisplay(): void {
    if (this.countdownTaskId !== undefined) core.scheduler.removeTask(this.countdownTaskId);
    this.countdownTaskId = undefined;
  }

  stop(): void {
    this.disarm();
    this.stopDisplay();
  }
}
