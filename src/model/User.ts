import { core } from '../core/core';
import { gcore } from '../core/gcore';
import { Events } from '../names/Events';
import { SCRIPTED_STAGE_BASE } from '../names/guide/tutorial';
import { Network } from '../net/Network';
import { modelSlots } from './modelSlots';
import { LAST_SCRIPTED_STAGE, PlayerState } from './PlayerState';
import { copyRecord } from './player/copyRecord';
import { DailyFlags } from './player/DailyFlags';
import { FunctionList } from './player/FunctionList';
import { GuideProgress } from './player/GuideProgress';
import { IpLocations } from './player/IpLocations';
import { LeagueCountdown } from './player/LeagueCountdown';
import { Looks } from './player/Looks';
import { MainTask } from './player/MainTask';
import { Notices } from './player/Notices';
import { OfferedPacks } from './player/OfferedPacks';
import { PlayerSettings } from './player/PlayerSettings';
import { RedDots } from './player/RedDots';
import type { PlayerInfo } from './records/PlayerInfo';
import { Social } from './social/Social';
import { SoloConfig } from './solo/SoloConfig';

/**
 * The player who is logged in. Always read it through `Instance`: an account change replaces the whole object.
 * The work is done by the parts; what others may ask of them is listed here.
 */
export class User extends PlayerState {
  private static instance?: User;

  static get Instance(): User {
    User.instance ??= new User();
    return User.instance;
  }

  /** Ends what belongs to the player, and forgets the player. */
  static changeAccount(): void {
    const old = User.Instance;
    // Who has played offline, or is just logging in, has no session yet: an open one is that of the player to come.
    if (old.playerId) Network.Instance.connMgr.endSession();
    old.league.stop();
    old.social?.destroy();
    gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
    gcore.uiMgr.closeAllDialog();
    modelSlots.guides?.clear();
    core.message.dispatchEvent(Events.Event_ChangeAccount);
    User.instance = new User();
  }

  /** Chats and friends, once the player may have them. */
  social?: Social;

  private readonly functions = new FunctionList(this);
  readonly updateFuncList = this.functions.updateFuncList;
  readonly isFuncOpen = this.functions.isFuncOpen;
  readonly getFuncData = this.functions.getFuncData;

  private readonly guides = new GuideProgress(this);
  readonly saveGuide = this.guides.saveGuide;
  readonly saveBranchGuide = this.guides.saveBranchGuide;
  readonly hasBranchGuide = this.guides.hasBranchGuide;
  readonly saveTriggerGuide = this.guides.saveTriggerGuide;
  readonly getGuideStr = this.guides.getGuideStr;

  private readonly mainTask = new MainTask(this);
  readonly setTaskData = this.mainTask.setTaskData;
  readonly getTaskData = this.mainTask.getTaskData;
  readonly getTaskId = this.mainTask.getTaskId;
  readonly getMainTaskId = this.mainTask.getMainTaskId;
  readonly getMainTaskData = this.mainTask.getMainTaskData;
  readonly getMainTaskData2 = this.mainTask.getMainTaskData2;
  readonly isOutOfGuide = this.mainTask.isOutOfGuide;
  readonly downTask = this.mainTask.downTask;
  readonly getTaskReward = this.mainTask.getTaskReward;
  readonly checkTask = this.mainTask.checkTask;

  private readonly looks = new Looks(this);
  readonly changePlayerRole = this.looks.changePlayerRole;
  readonly changeAvatar = this.looks.changeAvatar;
  readonly takeAvatar = this.looks.takeAvatar;
  readonly updateAvatarStr = this.looks.updateAvatarStr;

  private readonly league = new LeagueCountdown(this);
  readonly setLeagueCd = this.league.setLeagueCd;

  private readonly locations = new IpLocations(this);
  readonly getIpLocation = this.locations.getIpLocation;

  private readonly settings = new PlayerSettings(this);
  readonly initSetting = this.settings.initSetting;
  readonly changeMusic = this.settings.changeMusic;
  readonly changeAuidoEffect = this.settings.changeAuidoEffect;
  readonly changeFrame = this.settings.changeFrame;

  private readonly daily = new DailyFlags(this);
  readonly hasExctueToday = this.daily.hasExctueToday;
  readonly setDailyTipFunc = this.daily.setDailyTipFunc;
  readonly getFuncDailyTip = this.daily.getFuncDailyTip;
  readonly openFuncDaily = this.daily.openFuncDaily;
  readonly order = this.daily.order;
  readonly handleLogDay = this.daily.handleLogDay;

  private readonly dots = new RedDots(this);
  readonly updateTipsMap = this.dots.updateTipsMap;
  readonly removeTipsMap = this.dots.removeTipsMap;
  readonly removeTipsChildKey = this.dots.removeTipsChildKey;
  readonly markTip = this.dots.markTip;
  readonly updateMemberTipsMap = this.dots.updateMemberTipsMap;
  readonly updateCoachTipsMap = this.dots.updateCoachTipsMap;
  readonly updateMingRenTangTipsMap = this.dots.updateMingRenTangTipsMap;
  readonly needRoleTip = this.dots.needRoleTip;
  readonly updateAdvertTipsMap = this.dots.updateAdvertTipsMap;
  readonly removeAdvertTip = this.dots.removeAdvertTip;
  readonly hasAdvertips = this.dots.hasAdvertips;

  private readonly notices = new Notices(this);
  readonly handleChatTip = this.notices.handleChatTip;
  readonly handleNewFriend = this.notices.handleNewFriend;
  readonly removeNewFriend = this.notices.removeNewFriend;
  readonly removeAllNewFrien = this.notices.removeAllNewFrien;
  readonly handleCoffeeTip = this.notices.handleCoffeeTip;
  readonly handleTeamBattleTip = this.notices.handleTeamBattleTip;

  private readonly packs = new OfferedPacks(this);
  readonly updatePopBagList = this.packs.updatePopBagList;
  readonly getNeedPopBagInfo = this.packs.getNeedPopBagInfo;
  readonly getPopBagDetailInfo = this.packs.getPopBagDetailInfo;
  readonly checkNeedPopBag = this.packs.checkNeedPopBag;

  /** Takes in the player record. Called once a login, before the main scene opens. */
  handleData(record: PlayerInfo): void {
    this.notices.reset();
    this.league.reset();
    this.ipMap.clear();
    this.dailyOpenFuncMap.clear();
    copyRecord(this, record);
    this.changePlayerRole(record.playerRole);
    this.looks.loadAvatar(record.avatar);
    this.updateFuncList(record.func);
    this.guides.load(record.guide);
    this.initSetting();
    this.setDailyTipFunc();
    this.daily.startDay();
    core.message.dispatchEvent(Events.Event_PlayerInfoUpdate);
  }

  /** Plays offline, as somebody who has just begun. */
  setSoloData(): void {
    this.handleData(SoloConfig.getPlayerInfo());
    this.setTaskData(SoloConfig.getTaskInfo(SoloConfig.firstTask)!);
  }

  /** The callback runs once the first list of friends is there. When all has been loaded before, nothing happens. */
  initSocialData(onEnd?: () => void): void {
    if (this.social) return;
    this.social = new Social(this);
    this.social.init(onEnd);
    this.social.loadChats();
  }

  /** The scripted stages are left to the town, also while they still have the server's numbers, as during a login. */
  setArmyId(id: number): void {
    if (this.armyId > LAST_SCRIPTED_STAGE && this.armyId < SCRIPTED_STAGE_BASE) this.armyId = id;
  }

  setActivityData(data: unknown): void {
    this.activityData = data;
  }

  setSuccTip(count: number): void {
    this.succSign = count;
  }

  setRoleDialog(isOpen: boolean): void {
    this.inRoleDialog = isOpen;
  }

  isInRoleDialog(): boolean {
    return this.inRoleDialog;
  }

  isReviewMode(): boolean {
    return this.reviewMode === '1';
  }

  clearRecordBoxArray(): void {
    this.recordStreetBoxsArray = [];
  }

  /** Notes a view to open when the player is back in the community. */
  setEnterSheQuMap(view: string, value: unknown): void {
    this.enterSheQuViewMap.set(view, value);
  }
}
