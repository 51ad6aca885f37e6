import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { TaskState } from '../../names/TaskState';
import { SdkManager } from '../../platform/sdk/SdkManager';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { HostRewardWindow } from './HostRewardWindow';
import type { HostReward } from './records';

/** Rewards the player who lets the host bring the game into his feed. */
export class Douyin_Subscribe extends HostRewardWindow {
  protected readonly settings: ActivitySettings = { id: ActivityId.DouyinFeed, opening: 'dialogFirst' };

  protected onOpen(): void {
    this.onClickNode('window/btn_subscribe', () => {
      const [state, sdk] = [this.info?.state, SdkManager.Instance];
      if (state === undefined) return;
      this.handleClose();
      if (state === TaskState.running)
        sdk.requestFeedSubscribe(isAgreed => isAgreed && this.markFinish(sdk.wechatOpenId));
      else if (state === TaskState.done) this.claimAndForget();
    });
  }

  protected draw(info: HostReward): void {
    this.showAction('window/btn_subscribe', info, 'text00620');
  }
}

registerComponent('Douyin_Subscribe', Douyin_Subscribe);
