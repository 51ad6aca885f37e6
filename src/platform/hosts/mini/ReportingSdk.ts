/*
 * Adds three publisher calls to the common mini-game adapter: the report of a purchase, the start
 * of subscriptions and the desktop shortcut. Each builds a record and passes it on by name through
 * the inherited sdk. Subscriptions need the user ids in SdkManager, so they are started after
 * login, and their outcome is kept in a flag.
 */
import { core } from '../../../core/core';
import type { PayInfo } from '../../sdk/records';
import { SdkManager } from '../../sdk/SdkManager';
import type { Result } from '../page/pageSdk';
import { nowInSeconds, roleRecord, shortNames } from '../reports';
import { MiniGameSdk } from './MiniGameSdk';

/** Hosts on which the publisher also hears of purchases, starts its messages, and adds shortcuts. */
export abstract class ReportingSdk extends MiniGameSdk {
  override performFeature(info: PayInfo, type: string | number): void {
    core.log.info('[pay] 付费上报 payCallbackReport {} type:{}', info.orderId, type);
    this.sdk.call('payCallbackReport', {
      doid: info.orderId,
      dmoney: info.money,
      type,
      productid: info.productId,
      dpt: info.productName,
      drid: info.roleId,
      dsid: info.serverId,
      drname: info.roleName,
    });
  }

  override initSubscribe(): void {
    const { sdkUserId: uid, wechatOpenId: openid } = SdkManager.Instance;
    const record = { gid: this.gid, pid: this.pid, uid, openid, ...shortNames(roleRecord()) };
    // Lowered before the request, so a repeated start does not leave the old success standing
    // while the answer is open.
    this.isSubscribeSDKInitSucc = false;
    this.sdk.call('initSubscribe', { ...record, drctime: nowInSeconds(), isOpenLog: true }, ({ code, msg }) => {
      // Only code 0 counts. An absent publisher's object answers with -1 and so leaves the flag
      // false.
      this.isSubscribeSDKInitSucc = code === 0;
      core.log.info(code === 0 ? '[sdk]BXSubscribeSDK初始化成功' : '[sdk]BXSubscribeSDK初始化失败{}', msg);
    });
  }

  /** The state is 1 when the shortcut was added. */
  override addShortcut(_options: object, onResult?: Result<{ state: number }>): void {
    // The options are not passed on, and an answer without a state is reported as 0.
    this.sdk.call('addShortcut', {}, ({ state = 0 }) => onResult?.({ state }));
  }
}
