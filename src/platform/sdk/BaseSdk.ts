import type { LaunchOptions } from '../../core/services/HostPage';
import type { AppointShare, LoginParams, PayInfo, PlatformUserInfo, ShareQuery } from './records';

type Done = () => void;
type Result<T = unknown> = (result: T) => void;

/**
 * What a host offers the game. An adapter overrides what its host has; the rest stays as it is here: it does nothing and calls
 * nobody back, so that callers need not know the host. Where there is no SDK at all, a plain one of these stands in.
 */
export class BaseSdk {
  /** The publisher's or the host's own object. */
  sdk?: unknown;
  /** The publisher's ids of this game and of this host. */
  gid = '';
  pid = '';
  refer = '';
  /** Keys and ids that a deployment fills in. */
  normalKey = '';
  payKey = '';
  secret_key = '';
  user_action_set_id = 0;
  appId?: string;

  isSubscribeSDKInitSucc = false;
  /** The player comes from an advert in the host's feed. */
  isFromFeedAd = false;
  feedContentId = '';
  /** "desk" or "myProgram", where the host says so. */
  wxEnterGameFromScene = '';
  appointShareFromPlayer?: AppointShare;
  platformUserInfo?: PlatformUserInfo;

  // Account
  init(_onOk?: Result, _onFail?: Result): void {}
  login(_params?: LoginParams, _onOk?: Result, _onFail?: Result): void {}
  logout(_onOk?: Done, _onFail?: Result): void {}
  getUserInfo(_onOk?: Result, _onFail?: Result): void {}
  deleteAccount(_onOk?: Done, _onFail?: Result): void {}
  /** Asks the host for `gid`, `pid` and `refer`. */
  getPGid(_onDone?: Done): void {}
  /** The new account arrives through the host's own listener. `origin` is "Setting" when the player asked for it there. */
  changeAccount(_onOk?: Done, _onFail?: Result, _origin?: string): void {}
  onLoginSucc(): void {}

  // Payment
  pay(_info: PayInfo, _onOk?: Result, _onFail?: Result): void {}
  getSkuList(_request: { productIds: string }, _onOk?: Result, _onFail?: Result): void {}
  /** Tells the publisher of a purchase. */
  performFeature(_info: PayInfo, _type: string | number, _onDone?: Result): void {}

  // Dialogs and pages of the host
  showGoodReview(_onResult?: Result<number>): void {}
  getLimitAgeUrl(_onUrl?: Result<string>): void {}
  showUserAgreementDialog(): void {}
  showAgeAppropriateDialog(): void {}
  exit(_onConfirm?: Done, _onCancel?: Done): void {}
  openWebUrl(_url: string, _showToolbar = true): void {}

  // Reports
  createRole(_onDone?: Done): void {}
  enterServer(_onDone?: Done): void {}
  upgrade(_onDone?: Done, _level?: number): void {}
  reportCustomEvent(_label: string, _eventId: number): void {}
  /** The first screen that a player can use is up. */
  reportLoadingCompleted(): void {}
  startGuideScene(): void {}
  overGuideScene(): void {}
  mediaReport(_page: string, _extra?: unknown): void {}
  reportSceneReady(_contentId: string): void {}
  onEnterMainCity(): void {}

  // Ways between the game and its host
  getAppId(): string | undefined {
    return this.appId;
  }

  navigateToSidebar(): void {}
  addShortcut(_options: object, _onResult?: Result<{ state: number }>): void {}
  gotoGameClub(): void {}
  gotoWechat_xiaozhushou(_onDone?: Done): void {}
  gotoWechat_activityPage(_onDone?: Done, _pagePath?: string): void {}
  gotoWechat_serverSpritePage(_onDone?: Done): void {}
  gotoWechat_unionqun(_onDone?: Done, _pagePath?: string): void {}
  navigateToMiniProgram(_appId: string, _path: string, _onDone?: Done): void {}
  checkFeedScene(_launch: LaunchOptions, _onDone?: Done): void {}
  getGameClubData(_onDone?: Result): void {}
  postMessageToOpenDataContext(_event: string, _payload?: object): void {}
  getLoactionAuth(_onResult?: Result<boolean>): void {}
  destroyUserCreateBtn(): void {}

  // Messages that the host sends to players who have agreed to them
  initSubscribe(): void {}
  /** Answers 1 for agreed, 2 for refused, 0 for neither. */
  subscribe(_type: number, _onResult?: Result<number>): void {}
  cancelSubscribe(_type: number, _onDone?: Done): void {}
  checkUserSubscribe(_record?: Record<string, unknown>, _onResult?: Result): void {}
  requestFeedSubscribe(_onResult?: Result<boolean>): void {}
  requestSubscribeSystemMessage(_onDone?: Done): void {}

  checkCanIuseSubscribe(): boolean {
    return false;
  }

  // Adverts
  /** Says true once, when the player has earned the reward. Of an advert that fails it may say nothing. */
  showRewardedVideoAd(_adType: number, _onResult?: Result<boolean>): void {}

  canShowAdvertisement(): boolean {
    return true;
  }

  // Shares
  setShare(_onDone?: Done): void {}
  share(_imageUrl: string, _title: string, _onDone?: Done, _summary?: string, _extra?: ShareQuery): void {}
  uploadImageToWechatMoment(_clubId: string, _clubName: string, _onUrl?: Result<string>): void {}

  isSupportShare(): boolean {
    return true;
  }

  canSupportUploadImageToWechatMoment(): boolean {
    return false;
  }

  parseShareQuery(_query?: ShareQuery): void {}
  parseUserInfo(_info?: unknown): void {}
}
