import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { GameScene } from '../../../names/GameScene';
import type { AdType } from '../../../names/hosts/AdType';
import { Native } from '../../sdk/Native';
import type { LoginParams, PayInfo } from '../../sdk/records';
import { SdkManager } from '../../sdk/SdkManager';
import { answerOnce } from '../answerOnce';
import { ConfiguredSdk } from '../ConfiguredSdk';
import type { Result } from '../page/pageSdk';
import { type Fields, levelUp, nowInSeconds, party, pick, power, roleRecord } from '../reports';
import { readFields, type ShellWrapper } from './ShellWrapper';

const ORDER_FIELDS = [
  ...['orderId', 'productName', 'serverId', 'serverName', 'roleId', 'roleName', 'roleLevel', 'money', 'radio'],
  ...['extend', 'gameCurrencyName', 'productUnit'],
];
const PURCHASE_FIELDS = ['roleId', 'roleName', 'serverId', 'orderId', 'productName', 'productId', 'serverName'];

/** What the apps for Android, iOS and HarmonyOS do alike, through the publisher's SDK in their shell. */
export abstract class ShellSdk extends ConfiguredSdk {
  constructor(override readonly sdk: ShellWrapper) {
    super();
    sdk.set();
    sdk.call('setLogoutSuccessCallback', null, logoutSucc);
    sdk.call('setChangeAccountListener', null, changeAccountListener);
    sdk.call('setPushMessageCallback', null, text => core.log.info('[sdk] handlePushMsg res:{}', text));
  }

  override getPGid(onDone?: () => void): void {
    this.sdk.call('getAppConfig', null, text => {
      const config = readFields(text);
      // HarmonyOS has the short names.
      this.gid = String(config.gameId ?? config.gid ?? this.gid);
      this.pid = String(config.partnerId ?? config.pid ?? this.pid);
      this.refer = String(config.refer ?? '');
      core.log.info('[sdk] 获取游戏配置信息成功 gid:{} pid:{} refer:{}', this.gid, this.pid, this.refer);
      onDone?.();
    });
  }

  override login(params?: LoginParams, onOk?: Result, onFail?: Result): void {
    this.sdk.call('login', params ? { ...params } : null, onOk, onFail);
  }

  /** The new account comes to the standing listener. */
  override changeAccount(_onOk?: () => void, onFail?: Result, origin?: string): void {
    this.sdk.call('changeAccount', null, text => {
      core.log.info('[sdk] 切换账号失败aa arg:{}', origin);
      if (origin !== 'Setting') SdkManager.Instance.loginSDKFail();
      onFail?.(text);
    });
  }

  override pay(info: PayInfo, onOk?: Result, onFail?: Result): void {
    this.sdk.call('pay', this.order(info), onOk, onFail);
  }

  protected order(info: PayInfo): Fields {
    return pick(info, ORDER_FIELDS);
  }

  override performFeature(info: PayInfo, type: string | number, onDone?: Result): void {
    const data = { ...pick(info, PURCHASE_FIELDS), amount: info.money, time: nowInSeconds(), result: 1, type };
    core.log.info('[pay] 付费上报 performFeature {} type:{}', info.orderId, type);
    this.sdk.call('performFeature', { type: 'reportPurchaseData', data }, onDone);
  }

  override createRole(): void {
    this.sdk.call('createRole', roleRecord());
  }

  override enterServer(): void {
    this.sdk.call('submitRole', roleRecord({ ...party(), ...power() }));
  }

  override upgrade(_onDone?: () => void, level?: number): void {
    this.sdk.call('upgradeRole', roleRecord({ ...party(), ...power(), ...levelUp(level) }));
  }

  override getLimitAgeUrl(onUrl?: Result<string>): void {
    this.sdk.call('getAgeAppropriateIcon', null, text => onUrl?.(String(readFields(text).iconUrl ?? '')));
  }

  override showUserAgreementDialog(): void {
    this.sdk.call('showUserAgreementDialog');
  }

  override showAgeAppropriateDialog(): void {
    this.sdk.call('showAgeAppropriateDialog');
  }

  /** Always with its toolbar: there would be no way back without. */
  override openWebUrl(url: string): void {
    this.sdk.call('openWebUrl', { url, showToolbar: true });
  }

  /** A shell without the dialog goes on playing. */
  override exit(_onConfirm?: () => void, onCancel?: () => void): void {
    if (!this.sdk.call('showExitDialog', null, () => Native.callNative('exitGame'), onCancel)) onCancel?.();
  }

  override showRewardedVideoAd(adType: AdType, onResult?: Result<boolean>): void {
    const answer = answerOnce(onResult);
    const { curServerId: dsid, serverName: dsname } = SdkManager.Instance;
    const { playerId: drid, playerName: drname } = User.Instance;
    const hear = (text: string) => {
      if (!text || this.isWatched(Number(readFields(text).audioEvent))) answer(true);
    };
    this.sdk.call('showRewardedAd', { advertise_id: this.getAdId(adType), dsid, dsname, drid, drname }, hear, () =>
      onResult?.(false),
    );
  }

  /** 1 and 2 only say that the game's sound should go and come back. */
  protected isWatched(audioEvent: number): boolean {
    return audioEvent !== 1 && audioEvent !== 2;
  }

  override isSupportShare(): boolean {
    return false;
  }
}

const openLogin = (): void => void gcore.uiMgr.changePrefabScene(GameScene.LoginSdk, GameModule.LoginSdk);

/** The player has logged out in the shell's own screens. */
export function logoutSucc(): void {
  core.log.info('[sdk] 注销账号成功');
  SdkManager.Instance.onlogoutSucc();
  User.changeAccount();
  openLogin();
}

function changeAccountListener(text: string): void {
  const { token, userId, userName } = readFields(text);
  if (!token) return core.log.error('[sdk] the new account brought nothing that can be read');
  core.log.info('[sdk] 切换账号成功');
  Object.assign(SdkManager.Instance, { sdkToken: token, sdkUserId: userId, sdkUserName: userName });
  SdkManager.Instance.onchangeAccount();
  User.changeAccount();
  openLogin();
}
