import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { SdkConfig } from '../../core/config/SdkConfig';
import { gcore } from '../../core/gcore';
import type { LaunchOptions } from '../../core/services/HostPage';
import { User } from '../../model/User';
import type { BaseSdk } from './BaseSdk';
import { hostSettings } from './hostSettings';
import { SdkSession } from './SdkSession';

type Operations = {
  [Name in keyof BaseSdk as BaseSdk[Name] extends (...args: never[]) => unknown ? Name : never]: BaseSdk[Name];
};

/** Pages of the publisher on what is known and passed on of a player. */
const USER_PAGES = { own: '/sdkv1/user-system/useInfoList', shared: '/sdkv1/user-system/shareInfoList' };

const isEditor = (): boolean => Config.Instance.platform === Platform.Editor;

/** What the game asks of its host beside the login. Nearly all of it goes to the host's adapter as it comes. */
export class SdkOperations extends SdkSession {
  readonly pay = this.pass('pay');
  readonly showRewardedVideoAd = this.pass('showRewardedVideoAd');

  readonly createRole = this.passInCN('createRole');
  readonly enterServer = this.pass('enterServer');
  readonly upgrade = this.pass('upgrade');
  readonly performFeature = this.passInCN('performFeature');
  readonly reportCustomEvent = this.passInCN('reportCustomEvent');
  readonly startGuideScene = this.passInCN('startGuideScene');
  readonly overGuideScene = this.pass('overGuideScene');
  readonly mediaReport = this.pass('mediaReport');

  readonly getLimitAgeUrl = this.pass('getLimitAgeUrl');
  readonly showUserAgreementDialog = this.pass('showUserAgreementDialog');
  readonly showAgeAppropriateDialog = this.pass('showAgeAppropriateDialog');
  readonly exit = this.pass('exit');
  readonly openWebUrl = this.pass('openWebUrl');
  readonly getAppId = this.pass('getAppId');

  readonly changeAccount = this.pass('changeAccount');
  readonly deleteAccount = this.pass('deleteAccount');
  readonly logoutSdk = this.pass('logout');
  readonly getUserInfo = this.pass('getUserInfo');

  readonly share = this.pass('share');
  readonly uploadImageToWechatMoment = this.pass('uploadImageToWechatMoment');
  readonly initSubscribe = this.pass('initSubscribe');
  readonly cancelSubscribe = this.pass('cancelSubscribe');
  readonly requestFeedSubscribe = this.pass('requestFeedSubscribe');
  readonly checkUserSubscribe = this.pass('checkUserSubscribe');
  readonly checkCanIuseSubscribe = this.pass('checkCanIuseSubscribe');

  checkDouyinFeedScene(launch: LaunchOptions, done?: () => void): void {
    this.sdk.checkFeedScene(launch, done);
  }

  showGoodReview(): void {
    this.sdk.showGoodReview(() => {});
  }

  getSkuList(
    request: { productIds: string },
    onOk?: (result: unknown) => void,
    onFail?: (error: { message: string }) => void,
  ): void {
    if (SdkConfig.isBR) this.sdk.getSkuList(request, onOk, onFail as (error: unknown) => void);
    else onFail?.({ message: '当前 SDK 不提供商品列表' });
  }

  /** Developers see everything that has to do with adverts. */
  canShowAdvertisement(): boolean {
    return isEditor() || gcore.config.isConfigDebugMode || this.sdk.canShowAdvertisement();
  }

  canShowPlatformAppoint(): boolean {
    return isEditor() || gcore.config.isConfigDebugMode;
  }

  addShortcut(onResult: (result: { state: number }) => void): void {
    if (isEditor()) onResult({ state: 1 });
    else this.sdk.addShortcut({}, onResult);
  }

  /** No host is asked for the player's place any more. */
  getLoactionAuth(onResult: (isAllowed: boolean) => void): void {
    onResult(true);
  }

  openUserInfoList(): void {
    this.openUserPage(USER_PAGES.own);
  }

  open3rdInfoList(): void {
    this.openUserPage(USER_PAGES.shared);
  }

  /** What a player copies to tell the support who is writing. */
  getPlayerCopyParam(): string {
    const { playerName, serverId, playerId, userId } = User.Instance;
    return [this.serverName, playerName, serverId, playerId, userId].join('+');
  }

  /** Hosts and screens call it, but nobody collects these reports. */
  tempReportLog(_text: string): void {}

  addEditBoxCheck(box: unknown): void {
    this._editbox = box;
  }

  removeEditBoxCheck(): void {
    this._editbox = null;
  }

  private openUserPage(path: string): void {
    if (!SdkConfig.isCN) return;
    const { pid, gid } = this.sdk;
    const query = new URLSearchParams({ pid, gid, dev: '123', token: this.sdkToken });
    this.sdk.openWebUrl(`${hostSettings.userPagesHost}${path}?${query}&adaptNotchScreen=1&forceOrientation=1`, true);
  }

  private pass<Name extends keyof Operations>(name: Name): Operations[Name] {
    return ((...args: never[]) => (this.sdk[name] as (...args: never[]) => unknown)(...args)) as Operations[Name];
  }

  /** The overseas edition has no such reports. */
  private passInCN<Name extends keyof Operations>(name: Name): Operations[Name] {
    const pass = this.pass(name) as (...args: never[]) => unknown;
    return ((...args: never[]) => (SdkConfig.isCN ? pass(...args) : undefined)) as Operations[Name];
  }
}
