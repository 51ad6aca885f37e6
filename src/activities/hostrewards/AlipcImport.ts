import { Config } from '../../core/config/Config';
import { StringUtil } from '../../core/util/texts/StringUtil';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { TaskState } from '../../names/TaskState';
import { SdkManager } from '../../platform/sdk/SdkManager';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { HostRewardWindow } from './HostRewardWindow';
import type { HostReward } from './records';

/** Rewards playing in the host's desktop client; elsewhere it gives the address. */
export class AlipcImport extends HostRewardWindow {
  protected readonly settings: ActivitySettings = { id: ActivityId.AlipayPCImport, opening: 'dialogFirst' };

  protected onOpen(): void {
    const { isAliPcPlatform } = Config.Instance;
    this.setShown('window/btn_copy', !isAliPcPlatform);
    this.setShown('window/btn_get', isAliPcPlatform);
    this.onClickNode('window/btn_copy', () => StringUtil.copyTextToClipboard(SdkManager.Instance.aliPC_gameUrl));
    this.onClickNode('window/btn_get', () => this.claim());
    if (isAliPcPlatform) this.markFinish();
  }

  protected draw(info: HostReward): void {
    this.showRewards(info);
    this.setGray('window/btn_get', info.state !== TaskState.done);
  }
}

registerComponent('AlipcImport', AlipcImport);
