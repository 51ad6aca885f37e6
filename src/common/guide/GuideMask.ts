import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { Events } from '../../names/Events';
import { showsNew } from '../screen/secondTap';
import { GuideWidget } from './GuideWidget';

/** Takes all touches, and stops the town's joystick. It gives way to a player who has tapped it long and often. */
export class GuideMask extends GuideWidget {
  /** Since it was shown: taps, and seconds. */
  maskClickTimes = 0;
  showMaskTime = 0;
  private guard?: { seconds: number; clicks: number; onOverLimit: () => void };
  /** Who waits for the next tap, also from an earlier showing. */
  private clickFuncs: (() => void)[] = [];
  private name?: string;
  private taskId = 0;

  constructor() {
    super('GuideMask', 'guide/prefab_common_guide_mask');
  }

  setName(name: string): void {
    this.name = name;
    if (this.ui) this.ui.name = name;
  }

  /** `onOverLimit` is called at each tap that is past both limits. */
  show(onClick?: (() => void) | null, seconds = 10, clicks = 15, onOverLimit?: () => void): void {
    this.reset();
    this.guard = onOverLimit && { seconds, clicks, onOverLimit };
    Logger.info('[引导] show GuideMask {}', this.ui ? 1 : 2);
    if (onClick) {
      this.clickFuncs.push(onClick);
      // The next line of a talk lies under the same mask.
      showsNew();
    }
    this.use(ui => {
      ui.active = true;
      this.taskId = core.scheduler.frameTask(dt => {
        this.showMaskTime += dt;
      });
      tellTown(GameConst.MainView_Func_StopJoystick);
    });
  }

  override close(): void {
    this.reset();
    Logger.info('[引导] close GuideMask {}', this.ui ? 1 : 2);
    super.close();
    if (this.ui) tellTown(GameConst.MainView_Func_ResumeJoystick);
    else this.clickFuncs = [];
  }

  override onDestroy(): void {
    this.reset();
    super.onDestroy();
  }

  protected override setUp(ui: Node): void {
    ui.name = this.name ?? ui.name;
    ui.siblingIndex = 0;
    this.onClick(ui.find('btn'), () => this.tapped());
  }

  private tapped(): void {
    const { guard, showMaskTime } = this;
    const waiting = this.clickFuncs.splice(0);
    const clicks = ++this.maskClickTimes;
    if (guard && showMaskTime > guard.seconds && clicks > guard.clicks) {
      Logger.info('[引导] 遮罩显示时间超过限制:{}，遮罩点击次数超过限制:{} 触发引导保护机制', showMaskTime, clicks);
      guard.onOverLimit();
    }
    for (const onClick of waiting) onClick();
  }

  private reset(): void {
    core.scheduler.removeTask(this.taskId);
    this.maskClickTimes = 0;
    this.showMaskTime = 0;
  }
}

const tellTown = (action: string): void => core.message.dispatchEvent(Events.Event_MainView_Func, { action });
