import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { User } from '../../model/User';
import { Actions, Network } from '../../net/Network';
import { BXCommonSDK } from '../../platform/analytics/BXCommonSDK';
import { SdkManager } from '../../platform/sdk/SdkManager';

const LOGIN_AFTER = 5;

/** On mini-game hosts, tells the publisher's analytics who plays. */
export function BXCommonLogin(main: BaseView): void {
  const session = SdkManager.Instance;
  if (!session.sdk || !gcore.config.isMiniPlatform) return;
  BXCommonSDK.getInstance().init();
  main.delayTask(() => {
    const { playerId, playerLv, playerName } = User.Instance;
    BXCommonSDK.getInstance().login({
      dsid: session.curServerId,
      dsname: session.serverName,
      drid: playerId,
      drlevel: playerLv,
      drname: playerName,
      uid: session.sdkUserId,
      refer: session.wechatRefer,
      cid: session.cid,
      openid: session.wechatOpenId,
    });
  }, LOGIN_AFTER);
}

/** Who has come by another player's link takes the post that it offers. */
export function shareGetUserPlaformInfo(): void {
  const { sdk } = SdkManager.Instance;
  const share = sdk?.appointShareFromPlayer;
  if (!share || share.userId === User.Instance.userId || !SdkManager.Instance.canShowPlatformAppoint()) return;
  const reportAppointUserInfo = () => {
    const info = sdk.platformUserInfo;
    if (info) Network.Instance.send(Actions.StructureAcceptInvite, null, share.playerId, share.index, info.avatarUrl);
  };
  sdk.getUserInfo(reportAppointUserInfo);
}
