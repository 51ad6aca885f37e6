import { core } from '../../../core/core';
import { User } from '../../../model/User';
import type { LoginParams, PayInfo } from '../../sdk/records';
import { answerOnce } from '../answerOnce';
import { ConfiguredSdk } from '../ConfiguredSdk';
import { levelUp, nowInSeconds, party, power, roleRecord, shortOrder, shortRole } from '../reports';
import { pageSdk, type Result } from './pageSdk';

const NO_SDK = 'no publisher SDK';

/** Web pages that carry the publisher's object, ready for use: they log in, pay, hear of roles and play adverts. */
export class WebPageSdk extends ConfiguredSdk {
  override readonly sdk = pageSdk();

  constructor() {
    super();
    if (!this.sdk) core.log.error('[sdk] the page brings no publisher SDK');
  }

  override login(params?: LoginParams, onOk?: Result, onFail?: Result): void {
    core.log.info('[sdk]login  args {}', JSON.stringify(params));
    if (this.sdk) this.sdk.login(answerOnce(onOk));
    else onFail?.(NO_SDK);
  }

  override pay(info: PayInfo, onOk?: Result, onFail?: Result): void {
    core.log.info('[sdk]pay params :{}', JSON.stringify(info));
    if (this.sdk) this.sdk.pay(shortOrder(info), onOk, onFail);
    else onFail?.(NO_SDK);
  }

  override createRole(): void {
    core.log.info('[sdk]创建角色调用成功');
    this.sdk?.createRole(shortRole(roleRecord()));
  }

  override enterServer(): void {
    this.sdk?.entergame(shortRole(roleRecord()));
  }

  override upgrade(onDone?: () => void, level?: number): void {
    const { vipLv, serverOpenTime, diam, payGoodsId } = User.Instance;
    const record = {
      ...shortRole(roleRecord(levelUp(level))),
      dviplevel: vipLv,
      ...power(),
      ...party(),
      drlevelmtime: nowInSeconds(),
      serverTime: serverOpenTime,
      drbalance: diam,
      productId: payGoodsId,
    };
    this.sdk?.roleLevelUp(record, () => onDone?.());
  }

  override showRewardedVideoAd(_adType: number, onResult?: Result<boolean>): void {
    const answer = answerOnce(onResult);
    if (this.sdk) this.sdk.external({}, result => answer(result?.isEnded === true));
    else answer(false);
  }

  override isSupportShare(): boolean {
    return false;
  }
}
