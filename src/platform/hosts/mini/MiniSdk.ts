/*
 * Adapts WeChat to the common SDK and registers it. Each show and the launch itself pass through
 * one check, which records the rewarded way into the game and drops the remembered club deeds.
 * Mini programs are opened through one builder of addresses that adds the player's identity.
 * Profiles need a tap on a host button, so reading one runs through ProfileConsent, and the result
 * is stored before the caller hears of it. Publisher features go through the inherited sdk, host
 * features through the wx object.
 */
import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import { platform } from '../../../engine/platform/current';
import { User } from '../../../model/User';
import { ActivityId } from '../../../names/activities/ActivityId';
import { Events } from '../../../names/Events';
import { AdType } from '../../../names/hosts/AdType';
import { Actions, Network } from '../../../net/Network';
import { adapters } from '../../sdk/adapters';
import { hostSettings } from '../../sdk/hostSettings';
import type { ShareQuery } from '../../sdk/records';
import { SdkManager } from '../../sdk/SdkManager';
import type { Result } from '../page/pageSdk';
import type { Fields } from '../reports';
import { keptAdvert } from './adverts';
import { invitationIn, postToFriendsPage, profileIn, readProfile } from './friends';
import { GameClubTasks } from './GameClubTasks';
import { type Entry, type HostUserInfo, hostApi } from './HostApi';
import { BACK_FLOW_DAYS } from './MiniGameSdk';
import { ProfileConsent } from './ProfileConsent';
import { SubscribingSdk } from './SubscribingSdk';
import { logged } from './sidebar';
import { readWechatDeeds } from './wechatClub';

const INTERACTIVE_SCENE = 7;
/** The ways into the game that its welfare activity rewards, with the host's scenes for them. */
const WAYS_IN = { desk: [1023], myProgram: [1257, 1103, 1104, 1089, 1001] };
const SYSTEM_MESSAGES = ['SYS_MSG_TYPE_INTERACTIVE', 'SYS_MSG_TYPE_RANK', 'SYS_MSG_TYPE_WHATS_NEW'];
const GAME_NAME = 'game_name=clubgame';

/** WeChat: messages, a game club, the publisher's mini programs, and invitations to friends. */
export class MiniSdk extends SubscribingSdk {
  private readonly wx = hostApi('wx');
  /**
   * Built from wx, so it must stay below it. It remembers the deeds between calls until the next
   * entry makes it forget them.
   */
  private readonly wxGameClubData = new GameClubTasks(this.wx, ActivityId.WxGameClubDayTask, readWechatDeeds);
  private readonly consent = new ProfileConsent();
  protected override readonly playAdvert = keptAdvert(this.sdk);
  /**
   * Filled once during construction, from ids the base class has already set; a later change of
   * those ids would not reach it.
   */
  protected override readonly txSDK = {
    user_action_set_id: this.user_action_set_id,
    secret_key: this.secret_key,
    appid: this.appId,
    backFlowDay: BACK_FLOW_DAYS,
  };

  constructor() {
    // Decided by a plain function, since this can't be used before super returns.
    super(isAppleDevice());
  }

  protected override initPlatformFun(): void {
    this.wx.onShow?.(entry => {
      this.checkEnterFromScene(entry);
      // Sent after the check, so listeners already find the new way in. The launch below is
      // checked too but sends no event, as it is no return.
      core.message.dispatchEvent(Events.Event_miniGame_BackGame);
    });
    this.checkEnterFromScene(this.wx.getLaunchOptionsSync?.());
  }

  checkEnterFromScene(entry?: Entry): void {
    // Without an entry the previous way in and the remembered deeds both stay.
    if (!entry) return;
    // Scenes are compared as numbers: '1104' gives 'myProgram', 1023 gives 'desk', and 1007, found
    // in neither list, gives ''. The empty text also clears the way of an earlier entry.
    const way = Object.entries(WAYS_IN).find(([, scenes]) => scenes.includes(Number(entry.scene)));
    this.wxEnterGameFromScene = way?.[0] ?? '';
    this.wxGameClubData.forget();
  }

  override getAdId(): string | undefined {
    // One advert unit serves all types here, so the requested type is ignored.
    return super.getAdId(AdType.Draw);
  }

  override reportLoadingCompleted(): void {
    this.wx.reportScene?.({ sceneId: INTERACTIVE_SCENE, ...logged('【loginSDK】可交互场景汇报') });
  }

  override showGoodReview(): void {
    this.wx.createPageManager?.().show({ openlink: hostSettings.links.review });
  }

  override getGameClubData(onDone?: Result): void {
    this.wxGameClubData.fetch(onDone);
  }

  override requestSubscribeSystemMessage(onDone?: () => void): void {
    // onDone runs after any answer, a failure or an absent publisher's object included; it does
    // not mean that the player agreed.
    this.sdk.call('requestSubscribeSystemMessage', { scene: 'system_subscibe', msgTypeList: SYSTEM_MESSAGES }, onDone);
  }

  // --- The publisher's mini programs ---

  override gotoWechat_xiaozhushou(): void {
    // The id takes the place of the game name as first part of the query.
    this.openPage(hostSettings.programs.assistant, '/pages/pagekvlobqw/pagekvlobqw', 'id=145');
  }

  override gotoWechat_activityPage(_onDone?: () => void, page = ''): void {
    this.openPage(hostSettings.programs.assistant, page);
  }

  override gotoWechat_serverSpritePage(): void {
    this.openPage(hostSettings.programs.serverSprite, '/pages/index/index');
  }

  override gotoWechat_unionqun(_onDone?: () => void, page = ''): void {
    this.openPage(hostSettings.programs.assistant, page);
  }

  override navigateToMiniProgram(appId: string, path: string): void {
    this.wx.navigateToMiniProgram?.({ appId, path });
  }

  override uploadImageToWechatMoment(clubId: string, clubName: string, onUrl?: Result<string>): void {
    const club = { legend_id: clubId, legend_name: clubName, cross_server_array: [SdkManager.Instance.serverId] };
    this.sdk.call('uploadImageToWechatMoment', club, ({ state, url, msg }) => {
      // A state of 1 without an address is treated as a failure as well, since there would be
      // nothing to store.
      if (state !== 1 || !url) return core.log.info('上传失败，失败原因:{}', msg);
      // The server is told first, and onUrl runs with its reply, so the caller sees the address
      // only once it has been sent on. Without onUrl the server is not told at all.
      if (onUrl) Network.Instance.send(Actions.club_updateClubQrCodeUrl, () => onUrl(url), url);
    });
  }

  // --- Friends ---

  protected override shareFields(_summary?: string, query: ShareQuery = {}): Fields {
    return { query };
  }

  override parseShareQuery(query?: ShareQuery): void {
    // Keeps the earlier inviter when the query names none.
    this.appointShareFromPlayer = invitationIn(query) ?? this.appointShareFromPlayer;
  }

  override getUserInfo(onOk?: Result, onFail?: Result): void {
    const take = (info: HostUserInfo) => {
      this.parseUserInfo(info);
      onOk?.(info);
    };
    // The consent window is handed over as the way to ask; the helper calls it when it needs the
    // player's agreement.
    readProfile(this.wx, agreed => this.consent.ask(agreed), take, onFail);
  }

  override parseUserInfo(info?: HostUserInfo): void {
    this.platformUserInfo = profileIn(info);
  }

  override destroyUserCreateBtn(): void {
    // For callers who leave the screen early: the host's button lies over the game and would not
    // go away with the game's own nodes.
    this.consent.removeButton();
  }

  override postMessageToOpenDataContext(event: string, payload?: object): void {
    postToFriendsPage(this.wx, event, payload);
  }

  /** The page knows the player by the token in its address, which is therefore never logged. */
  private openPage(program: string, page: string, first = GAME_NAME): void {
    const { sdkToken: token, curServerId: dsid, serverName: dsname } = SdkManager.Instance;
    const { playerName: drname, playerLv: drlevel, playerId: drid } = User.Instance;
    const who = { token, drname, drlevel, drid, gid: this.gid, pid: this.pid, dsid, dsname, refer: 'xyx' };
    // Each value is encoded, so a player called A&B becomes drname=A%26B and can't split the
    // query. The first part is added as it stands and must already be a valid pair.
    const query = Object.entries(who).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    // Gives, for example, /pages/index/index?game_name=clubgame&token=… and so on. The page must
    // bring no question mark of its own; an empty page leaves just the query.
    this.navigateToMiniProgram(program, `${page}?${[first, ...query].join('&')}`);
  }
}

function isAppleDevice(): boolean {
  // Other systems are ruled out first. For the two Apple ones the host has the last word: 'mac' or
  // 'ios' confirms it, another name such as 'windows' denies it, and a host that can't tell counts
  // as 'ios'.
  if (!['ios', 'macos'].includes(platform().system.os)) return false;
  return ['ios', 'mac'].includes(hostApi('wx').getDeviceInfo?.().platform ?? 'ios');
}

adapters[Platform.Wechat] = () => new MiniSdk();
