/*
 * Adapts Douyin's own object to the common SDK: keyboard, sidebar, feed cards, profile, location
 * and shares. The feed state is a content id and a flag that are written together, first from the
 * launch query and later cleared by an event of the feed. For profile and location the class
 * builds only the request to the host and its callbacks, and leaves the sequence to the helpers
 * for friends. Host functions are called only where they exist, since no host has them all.
 */
import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import type { LaunchOptions } from '../../../core/services/HostPage';
import { EditBox } from '../../../engine/widgets/EditBox';
import { adapters } from '../../sdk/adapters';
import { hostSettings } from '../../sdk/hostSettings';
import type { ShareQuery } from '../../sdk/records';
import { SdkManager } from '../../sdk/SdkManager';
import type { Result } from '../page/pageSdk';
import type { Fields } from '../reports';
import { invitationIn, postToFriendsPage, profileIn, readProfile, USER_INFO, withConsent } from './friends';
import { type Entry, type HostUserInfo, hostApi } from './HostApi';
import { ReportingSdk } from './ReportingSdk';
import { cameFromSidebar, checkSidebar, logged, openSidebar } from './sidebar';

const FEED_SCENE_READY = 7001;
const LOCATION = 'scope.userLocation';

/** Has a sidebar, a game club, and a feed whose cards lead straight to a screen of the game. */
export class DouyinSdk extends ReportingSdk {
  private readonly tt = hostApi('tt');
  /**
   * Guards the listeners of the host, which outlive a single init.
   */
  private isListening = false;

  protected override initPlatformFun(): void {
    // Each init comes through here, and a second pass would register the keyboard and show
    // listeners twice.
    if (this.isListening) return;
    this.isListening = true;
    const { tt } = this;
    const manager = SdkManager.Instance;
    manager.tt = tt;
    tt.onKeyboardComplete?.(({ value }) => {
      // The edit box is looked up when the keyboard closes, not when the listener is set, so the
      // text goes to the box in use at that moment. One that has been destroyed meanwhile is
      // passed over.
      if (manager._editbox instanceof EditBox && manager._editbox.isValid) manager._editbox.text = value;
    });
    checkSidebar(tt);
    tt.onShow?.(({ location }) => location === 'sidebar_card' && cameFromSidebar());
    tt.setKeepScreenOn?.({ keepScreenOn: true, ...logged('[tt]setKeepScreenOn') });
  }

  override navigateToSidebar(): void {
    openSidebar(this.tt);
  }

  override gotoGameClub(): void {
    this.navigateToMiniProgram(hostSettings.programs.gameClub, `pages/circle/index?appId=${this.appId}`);
  }

  override navigateToMiniProgram(appId: string, path: string, onDone?: () => void): void {
    // Only a successful jump calls onDone; a refusal by the player or the host stays silent.
    this.tt.navigateToMiniProgram?.({ appId, path, success: () => onDone?.() });
  }

  override checkFeedScene(launch: LaunchOptions, onDone?: () => void): void {
    // The query may hold a number: 42 becomes the text '42' and marks a start from the feed, while
    // a missing id becomes '' and marks none.
    this.setFeedContent(String((launch as Entry).query?.feed_game_content_id ?? ''));
    // Needed only after a start from a card: once the player enters the feed again, the card's
    // content no longer applies and both fields are emptied.
    if (this.isFromFeedAd) this.tt.onFeedStatusChange?.(({ type }) => type === 'feedEnter' && this.setFeedContent(''));
    onDone?.();
  }

  override reportSceneReady(contentId: string): void {
    core.log.info('[feed]reportSceneReady  contentId:{}', contentId);
    this.tt.reportScene?.({ sceneId: FEED_SCENE_READY, ...logged('[feed]reportSceneReady') });
  }

  override requestFeedSubscribe(onResult: Result<boolean> = () => {}): void {
    // The caller gets an answer even on hosts without the feature: false, at once.
    if (!this.tt.requestFeedSubscribe) return onResult(false);
    // A call that succeeds may still carry a refusal, so only an explicit true counts as
    // subscribed.
    const success = (answer: { success?: boolean }) => onResult(answer.success === true);
    this.tt.requestFeedSubscribe({ type: 'play', allScene: true, success, fail: () => onResult(false) });
  }

  override checkCanIuseSubscribe(): boolean {
    return this.tt.canIUse?.('checkFeedSubscribeStatus.object.allScene') ?? false;
  }

  protected override shareFields(_summary?: string, query: ShareQuery = {}): Fields {
    return { query };
  }

  override parseShareQuery(query?: ShareQuery): void {
    // A query without an invitation leaves the earlier inviter in place instead of wiping him.
    this.appointShareFromPlayer = invitationIn(query) ?? this.appointShareFromPlayer;
  }

  override getUserInfo(onOk?: Result, fail?: Result): void {
    const take = (info: HostUserInfo) => {
      // The profile is stored before the caller hears of it, so that onOk can already read
      // platformUserInfo.
      this.parseUserInfo(info);
      onOk?.(info);
    };
    readProfile(this.tt, success => this.tt.authorize?.({ scope: USER_INFO, success, fail }), take, fail);
  }

  override getLoactionAuth(onResult: Result<boolean> = () => {}): void {
    const refused = () => onResult(false);
    // Passed on as a function, so that withConsent decides when the host's question is put. A
    // refusal here reports false through the same path as one found by the helper.
    const ask = (success: () => void) => this.tt.authorize?.({ scope: LOCATION, success, fail: refused });
    withConsent(this.tt, LOCATION, ask, () => onResult(true), refused);
  }

  override parseUserInfo(info?: HostUserInfo): void {
    this.platformUserInfo = profileIn(info);
  }

  override postMessageToOpenDataContext(event: string, payload?: object): void {
    postToFriendsPage(this.tt, event, payload);
  }

  private setFeedContent(contentId: string): void {
    core.log.info('[feed]checkFeedScene  contentId:{}', contentId);
    this.feedContentId = contentId;
    // The flag is derived from the id and must change only together with it; other code may then
    // test either.
    this.isFromFeedAd = contentId !== '';
  }
}

adapters[Platform.Douyin] = () => new DouyinSdk();
