import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import { User } from '../../model/User';
import { BaseSdk } from '../sdk/BaseSdk';
import type { LoginParams, PayInfo } from '../sdk/records';
import { SdkManager } from '../sdk/SdkManager';
import { pageSdk } from './pageSdk';

/** The publisher's ids of the page on which adverts are switched off. A deployment fills them in. */
const WITHOUT_ADVERTS = { gid: '', pid: '' };

/** Web pages that carry the publisher's object. The page knows which game it is: its login says so. */
export class H5SDK extends BaseSdk {
  declare sdk: ReturnType<typeof pageSdk>;

  constructor() {
    super();
    this.sdk = pageSdk();
    if (!this.sdk) core.log.error('[sdk] the page brings no publisher SDK');
  }

  override login(params?: LoginParams, onOk?: (result: unknown) => void, onFail?: (error: unknown) => void): void {
    core.log.info('[sdk]login  args {}', JSON.stringify(params));
    if (this.sdk) this.sdk.login(result => onOk?.(result));
    else onFail?.('no publisher SDK');
  }

  override pay(info: PayInfo, onOk?: (result: unknown) => void, onFail?: (error: unknown) => void): void {
    core.log.info('[sdk]pay params :{}', JSON.stringify(info));
    if (!this.sdk) return onFail?.('no publisher SDK');
    this.sdk.pay(
      {
        dsid: info.serverId,
        dsname: info.serverName,
        drid: info.roleId,
        drname: info.roleName,
        drlevel: info.roleLevel,
        doid: info.orderId,
        dpt: info.productName,
        productid: info.productId,
        dcn: info.gameCurrencyName,
        dmoney: info.money,
        dext: info.extend,
        paymentType: '',
      },
      onOk,
      onFail,
    );
  }

  override createRole(): void {
    core.log.info('[sdk]创建角色调用成功');
    this.sdk?.createRole(role());
  }

  override enterServer(): void {
    this.sdk?.entergame(role());
  }

  override upgrade(onDone?: () => void, level = User.Instance.playerLv): void {
    const { vipLv, playerBattlePoint, clubName, serverOpenTime, diam, payGoodsId } = User.Instance;
    const { drctime, ...who } = role();
    this.sdk?.roleLevelUp(
      {
        ...who,
        drlevel: level,
        dviplevel: vipLv,
        power: playerBattlePoint,
        partyName: clubName || '',
        drlevelmtime: Math.floor(platform().clock.now() / 1000),
        serverTime: serverOpenTime,
        drbalance: diam,
        productId: payGoodsId,
        drctime,
      },
      () => onDone?.(),
    );
  }

  override showRewardedVideoAd(_adType: number, onResult?: (watched: boolean) => void): void {
    if (this.sdk) this.sdk.external({}, ({ isEnded }) => onResult?.(isEnded));
    else onResult?.(false);
  }

  override canShowAdvertisement(): boolean {
    const { gid, pid } = WITHOUT_ADVERTS;
    return gid === '' || gid !== String(this.gid) || pid !== String(this.pid);
  }

  override isSupportShare(): boolean {
    return false;
  }
}

/** The player under the publisher's short names. */
function role() {
  const { playerId, playerName, playerLv, createTime } = User.Instance;
  const { serverId, serverName } = SdkManager.Instance;
  return {
    dsid: serverId,
    dsname: serverName,
    drid: playerId,
    drname: playerName,
    drlevel: playerLv,
    drctime: createTime,
  };
}
