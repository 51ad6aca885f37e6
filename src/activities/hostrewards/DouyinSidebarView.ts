import { sidebarActivity } from '../../common/activity/hostActivities';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { TaskState } from '../../names/TaskState';
import { SdkManager } from '../../platform/sdk/SdkManager';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { HostRewardWindow } from './HostRewardWindow';
import type { HostReward } from './records';

const WAYS = {
  douyin: ActivityId.DouyinEnter,
  kuaishou: ActivityId.KuaishouSideEnter,
  bilibili: ActivityId.BilibiliSideEnter,
};

/** Rewards entering through the host's sidebar, which the HUD reports. */
export class DouyinSidebarView extends HostRewardWindow {
  protected readonly settings: ActivitySettings = {
    id: sidebarActivity() ?? ActivityId.DouyinEnter,
    opening: 'dialogFirst',
    grows: true,
  };

  protected onOpen(): void {
    for (const [name, id] of Object.entries(WAYS)) this.setShown(`window/${name}`, id === this.settings.id);
    this.onClickNode('window/btn_enter', () => {
      const state = this.info?.state;
      if (state === undefined) return;
      if (state === TaskState.running) SdkManager.Instance.sdk.navigateToSidebar();
      else if (state === TaskState.done) this.claimAndForget();
      this.handleClose();
    });
  }

  protected draw(info: HostReward): void {
    this.showAction('window/btn_enter', info, 'text00619');
  }

  protected override hasTip({ state }: HostReward): boolean {
    return state === TaskState.done;
  }
}

registerComponent('DouyinSidebarView', DouyinSidebarView);
