import { guideWidgets } from '../../common/guide/guideWidgets';
import type { GuideStepRecord } from '../../common/guide/records';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';

/** The main guide's use of the shared mask: for a step, or for some seconds. */
export class MainMask {
  private isForStep = false;
  private taskId?: number;

  constructor(private readonly currentStep: () => GuideStepRecord | undefined) {}

  set(isShown?: boolean): void {
    if (isShown) this.show();
    else this.close();
  }

  show(onTap?: () => void): void {
    Logger.info('[引导] showMask');
    this.isForStep = true;
    this.cover(onTap);
  }

  close(): void {
    this.isForStep = false;
    guideWidgets.mask.close();
  }

  /** A step that wants it by then keeps it. */
  showFor(seconds: number): void {
    Logger.info('[引导] showCustomMask time:{}', seconds);
    this.cover();
    core.scheduler.removeTask(this.taskId);
    this.taskId = core.scheduler.delayTask(() => {
      Logger.info('[引导] closeCustomMask');
      if (!this.isForStep) this.close();
    }, seconds);
  }

  /** For when the widget goes. */
  forget(): void {
    this.isForStep = false;
    core.scheduler.removeTask(this.taskId);
  }

  private cover(onTap?: () => void): void {
    const { mask } = guideWidgets;
    const { overLimitShowMaskTime: seconds, overLimitClickMaskTimes: clicks } = this.currentStep() ?? {};
    mask.setName('mask_main');
    mask.show(onTap, seconds || undefined, clicks || undefined, () => this.close());
  }
}
