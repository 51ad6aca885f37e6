import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { ActivityId } from '../../names/activities/ActivityId';
import { SdkManager } from '../../platform/sdk/SdkManager';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { DayWindow } from '../frame/DayWindow';
import { onHeader } from '../frame/timeLine';
import type { WeekChargeInfo } from './records';

/** A reward for each of five days of a week on which something is paid. It claims by itself. */
export class WeekCharge extends DayWindow<WeekChargeInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.WeekCharge,
    opening: 'dialogFirst',
    grows: true,
    marksOpened: true,
    isPopup: true,
    time: onHeader('text00218'),
  };

  override handleClose(): void {
    super.handleClose();
    finishGuideAction(GameConst.GuideFunc_CitySpecial_openMission_Finish, null);
  }

  protected override onOpen(): void {
    super.onOpen();
    SdkManager.Instance.mediaReport('Activity');
  }

  protected override draw(info: WeekChargeInfo): void {
    super.draw(info);
    this.setShown('window/sprite_talk', info.todayChargeState !== 0);
  }
}

registerComponent('WeekCharge', WeekCharge);
