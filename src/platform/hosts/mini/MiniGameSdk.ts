/*
 * Turns the game's SDK calls into records for the publisher's object and sends them through one
 * BXPlatformSDK. Role, level and player data are gathered from the shared models at the moment of
 * each call, so those must be filled before a report is made. Hosts differ by overriding the
 * fields for attribution, package name and adverts, and the hooks for start-up, strength and share
 * fields. init has to come after construction, because a subclass sets its fields only once this
 * constructor has ended.
 */
import { core } from '../../../core/core';
import { platform } from '../../../engine/platform/current';
import { User } from '../../../model/User';
import type { AdType } from '../../../names/hosts/AdType';
import type { LoginParams, PayInfo, ShareQuery } from '../../sdk/records';
import { SdkManager } from '../../sdk/SdkManager';
import { answerOnce } from '../answerOnce';
import { ConfiguredSdk } from '../ConfiguredSdk';
import type { Result } from '../page/pageSdk';
import { type Fields, levelUp, power, roleRecord } from '../reports';
import { type AdvertPlayer, advertEachTime } from './adverts';
import { BXPlatformSDK } from './BXMiniGameSDK';

/** Days after which a returning player counts as won back. */
export const BACK_FLOW_DAYS = 15;

export const PACKAGE_NAME = 'com.pnok.clubgame.minigame';

/** What every mini-game host does through the publisher's object: login, payment, reports, adverts and shares. */
export abstract class MiniGameSdk extends ConfiguredSdk {
  override readonly sdk = new BXPlatformSDK();
  /**
   * Built from sdk, which must therefore be declared first. A subclass may put another player in
   * its place, and showRewardedVideoAd then uses that one.
   */
  protected readonly playAdvert: AdvertPlayer = advertEachTime(this.sdk);
  /** The host's attribution of adverts, where the publisher wants to hear of it. */
  protected readonly txSDK?: Fields;
  protected readonly packageName: string = '';

  /**
   * The engine's system name decides by default; a host that can tell better passes its own
   * verdict.
   */
  constructor(isApple = platform().system.os === 'ios') {
    super(isApple);
  }

  override init(onOk?: Result, onFail?: Result): void {
    const { gid, pid, normalKey, txSDK } = this;
    // The txSDK key is left out altogether when a host has none. An empty object still counts as
    // present, so a host with {} sends txSDK: {}.
    this.sdk.init({ gid, pid, appKey: normalKey, closeLog: false, ...(txSDK && { txSDK }) }, onOk, onFail);
    // Runs without waiting for the publisher's answer, and also when the publisher's object is
    // absent, so the host's listeners do not depend on a successful init.
    this.initPlatformFun();
  }

  /** Begins to listen to the host's own object. */
  protected initPlatformFun(): void {}

  /** The ids are known from the start. */
  override getPGid(onDone?: () => void): void {
    onDone?.();
  }

  override login(params?: LoginParams, onOk?: Result, onFail?: Result): void {
    // Login only signals that attribution is in use, by an empty object; the values themselves
    // went out with init. Missing params spread to nothing.
    const record = { ...params, ...(this.txSDK && { txSDK: {} }) };
    core.log.info('[sdk]login  args {}', JSON.stringify(record));
    this.sdk.login(record, onOk, onFail);
  }

  override pay(info: PayInfo, onOk?: Result, onFail?: Result): void {
    core.log.info('[sdk]pay params :{}', JSON.stringify(info));
    this.sdk.pay(info, onOk, onFail);
  }

  override createRole(): void {
    core.log.info('[sdk]创建角色调用成功');
    this.sdk.createRole(roleRecord());
  }

  override enterServer(): void {
    this.sdk.submitRole(roleRecord());
  }

  override upgrade(onDone?: () => void, level?: number): void {
    // The later spread wins, so the fields of the new level override equal names from strength().
    const role = roleRecord({ ...this.strength(), ...levelUp(level) });
    core.log.info('[sdk]角色升级调用成功 {}', JSON.stringify(role));
    this.sdk.upgradeRole(role, onDone);
  }

  /** What the report of a new level says besides. */
  protected strength(): Fields {
    return power();
  }

  override reportCustomEvent(label: string, eventId: number): void {
    core.log.info('[sdk]派发自定义事件 {}, {}', label, eventId);
    this.sdk.dataReport({ event_name: 'cpReport', opt_label: 'CP自定义事件', cp_scene_id: eventId });
  }

  override startGuideScene(): void {
    this.reportGuide('startGuideScene');
  }

  override overGuideScene(): void {
    this.reportGuide('overGuideScene');
  }

  override showRewardedVideoAd(adType: AdType, onResult?: Result<boolean>): void {
    const unit = this.getAdId(adType);
    core.log.info('[ad]看广告,adtype {}  id:{}', adType, unit);
    // The unit comes from getAdId, which most hosts override, and may be undefined. The result
    // callback is wrapped before it reaches the player of adverts, whichever the host has chosen.
    this.playAdvert(unit, answerOnce(onResult));
  }

  override share(imageUrl: string, title: string, onDone?: () => void, summary?: string, extra?: ShareQuery): void {
    const { curServerId, serverName } = SdkManager.Instance;
    const { playerId, playerLv } = User.Instance;
    const who = { dsid: curServerId, dsname: serverName, drid: playerId, drlevel: playerLv };
    // The host's share fields come last, so they can replace the title, the image or the summary,
    // which otherwise repeats the title.
    const words = { title, imageUrl, summary: title, ...this.shareFields(summary, extra) };
    const record = { ...who, ...words, gameScene: '', packageName: this.packageName };
    // onDone follows only an answer with state 1. Any other, including the one for an absent
    // publisher's object, is merely logged, and the caller is not told.
    this.sdk.share(record, answerOnce<void>(onDone), () => core.log.info('分享失败'));
  }

  /** Most hosts pass nothing on to whoever follows a share. */
  protected shareFields(_summary?: string, _extra?: ShareQuery): Fields {
    return { query: { parname: '', partime: '', paruid: '' } };
  }

  private reportGuide(event: 'startGuideScene' | 'overGuideScene'): void {
    core.log.info('[sdk]派发关键事件 {}', event);
    this.sdk.call(event, { drid: User.Instance.playerId, drname: User.Instance.playerName });
  }
}
