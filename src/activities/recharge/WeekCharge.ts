import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { ActivityId } from '../../names/activities/ActivityId';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { DayRow } from '../frame/DayRow';
import { hasClaimable } from '../frame/rows';
import type { WeekChargeInfo } from './records';

/** A reward for each of five days of a week on which something is paid. It claims by itself. */
export class WeekCharge extends ActivityWindow<WeekChargeInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.WeekCharge,
    opening: 'dialogFirst',
    grows: true,
    marksOpened: true,
    isPopup: true,
    time: { path: 'window/cd/txt', key: 'text00218' },
  };
  private days!: DayRow;

  override handleClose(): void {
    super.handleClose();
    finishGuideAction(GameConst.GuideFunc_CitySpecial_openMission_Finish, null);
  }

  protected onOpen(): void {
    this.days = new DayRow(this, 'window/content', this.model);
    SdkManager.Instance.mediaReport('Activity');
  }

  protected draw({ detailInfo, todayChargeState }: WeekChargeInfo): void {
    this.days.show(detailInfo);
    this.setShown('window/sprite_talk', todayChargeState !== 0);
  }

  protected override hasTip({ detailInfo }: WeekChargeInfo): boolean {
    return hasClaimable(detailInfo);
  }
}

registerComponent('WeekCharge', WeekCharge);
