import { Platform } from '../../../core/config/Platform';
import { User } from '../../../model/User';
import type { AdType } from '../../../names/hosts/AdType';
import { adapters } from '../../sdk/adapters';
import type { PayInfo } from '../../sdk/records';
import { SdkManager } from '../../sdk/SdkManager';
import { answerOnce } from '../answerOnce';
import type { Result } from '../page/pageSdk';
import { type Fields, nowInSeconds, party } from '../reports';
import { BXPlatformSDK } from './BXIOSSDK';
import { ShellSdk } from './ShellSdk';

/** The iOS app. Its adverts are one of the shell's features. */
export class IosSdk extends ShellSdk {
  override init(onOk?: Result): void {
    this.sdk.call('init', { gid: this.gid, pid: this.pid, appKey: this.normalKey }, onOk);
  }

  protected override order(info: PayInfo): Fields {
    const unsigned = { moneyCurrencyName: '', orderSignature: '', orderTime: nowInSeconds() };
    return { ...super.order(info), productId: info.productId, vipLevel: User.Instance.vipLv, ...party(), ...unsigned };
  }

  override showRewardedVideoAd(adType: AdType, onResult?: Result<boolean>): void {
    const answer = answerOnce(onResult);
    const { curServerId: serverId, serverName } = SdkManager.Instance;
    const { playerId: roleId, playerName: roleName } = User.Instance;
    const data = { roleId, roleName, serverId, serverName, advertise_id: this.getAdId(adType) };
    this.sdk.call('performFeature', { type: 'showAdReward', data }, (text, name) => {
      if (text.includes('serverRewardDidSucceed')) answer(true);
      else if (name === 'CallPerformFeatureFail') onResult?.(false);
    });
  }
}

adapters[Platform.iOS] = () => new IosSdk(new BXPlatformSDK());
