import { ActivityManager } from '../../common/activity/ActivityManager';
import { LoaderUtil } from '../../core/assets/LoaderUtil';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { EventMessage } from '../../core/EventMessage';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide, mainGuide } from '../../model/guides';
import { modelSlots } from '../../model/modelSlots';
import type { MatchEnd } from '../../model/records/match/MatchResult';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { Pay } from '../../platform/pay/Pay';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { isGuideType1 } from '../city/CityConst';
import { CityView } from '../city/CityView';
import { afterLoading, tellBackInTown } from './afterLoading';
import { advanceScriptedCampaign, leadOnAfterLeague, type MatchOutcome, tellOutcome } from './afterMatch';
import { Interlude } from './Interlude';
import { PreTown, restoreScriptedStage } from './PreTown';

/** Seconds that the full bar is seen. */
const LAST_LOOK = 1;
const JOURNEY_SECONDS = 5;

/** Ends of matches that a feature waits for, and that may have begun over the town: after a login, or as the feature was left. */
const FEATURE_ENDS = [
  Events.Event_VedioBattle_End,
  Events.Event_PipeiBattle_End,
  Events.Event_KFMatchBattle_End,
  Events.Event_SPCupXiaozuBattle_End,
  Events.Event_SPCupTaotaiBattle_End,
  Events.Event_WorldCupXiaozuBattle_End,
  Events.Event_WorldCupTaotaiBattle_End,
] as const;

/** The main scene. It owns the town, hides it behind panels and matches, and tells the tutorials when the player is in it. */
export class MainView extends BaseView {
  city?: CityView;
  readonly interlude = new Interlude(this);
  /** Prefabs that are fetched before the town is shown, with their modules. */
  private preloads: [path: string, module: string][] = [];

  get needPreloadNum(): number {
    return this.preloads.length;
  }

  override onCreate(): void {
    const user = User.Instance;
    if (gcore.config.isSoloMode) user.setSoloData();
    if (isGuideType1()) restoreScriptedStage();
    this.preloads = [['prefab_role', GameModule.Role]];
    if (user.playerLv === 1) this.preloads.unshift(['guide/prefab_common_guide_mask', GameModule.Common]);
    this.showToLayer(LayerName.UI);
    modelSlots.guides?.init();
    LoaderUtil.init();
    SdkManager.Instance.initSubscribe();
    Pay.Instance.queryPayInit();
    Pay.Instance.requestProductIdList();
    core.message.on(EventMessage.GAME_POPPANEL, this.showCity2, this);
    const hasSeenTown = mainGuide.finish() && branchGuide.checkGuideDown(GameConst.guide_branch_guidetype1_kantai);
    if (!isGuideType1() || hasSeenTown) this.buildCity();
    else new PreTown(this).start();
    gcore.statMgr?.reportBilibili('MainView_onCreate');
  }

  override onClose(): void {
    this.city?.destroy();
  }

  /** Nothing happens when there is a town. */
  buildCity(): void {
    if (this.city) return;
    const { message } = core;
    this.city = new CityView(this);
    this.city.init();
    this.interlude.init();
    message.on(Events.Event_Battle_Init_Finish, this.hideCity, this);
    message.on(EventMessage.GAME_OPENPANEL, this.hideCity2, this);
    message.on(Events.Event_Battle_End, this.endCampaignBattle, this);
    message.on(Events.Event_AreanBattle_End, this.showCity, this);
    message.on(Events.Event_LeagueBattle_End, this.endLeagueBattle, this);
    for (const event of FEATURE_ENDS) message.on(event, this.comeBack, this);
    message.on(Events.Event_Change_City, this.changeCity, this);
    this.refetchActivities();
    if (!User.Instance.autoLogin) return;
    Logger.info('autoLogin 可交互场景开始汇报');
    if (SdkConfig.isBR) SdkManager.Instance.sdk.reportLoadingCompleted();
  }

  refetchActivities(): void {
    if (User.Instance.isFuncOpen(FuncId.Activity)) ActivityManager.Instance.getInfo(null, true);
  }

  /** Moves the bar: so many of the town's parts and of the preloads are there. */
  showProgress(count: number): void {
    this.interlude.updateProgress(count / ((this.city?.initMoudleNum ?? 0) + this.needPreloadNum));
  }

  /** For the town, once it stands. */
  preload(): void {
    const { city, preloads } = this;
    if (!city) return;
    let loaded = 0;
    const count = this.whileOpen(() => {
      this.showProgress(city.initMoudleNum + ++loaded);
      if (loaded === preloads.length) city.delay(() => afterLoading(this), LAST_LOOK);
    });
    for (const [path, module] of preloads) LoaderUtil.preloadPrefab(path, module, count);
    LoaderUtil.preloadScriptDir('', GameModule.Role);
  }

  private hideCity(): void {
    this.city?.hide();
  }

  private hideCity2(): void {
    this.city?.hide2();
  }

  private endCampaignBattle(event: string, outcome: MatchOutcome): void {
    advanceScriptedCampaign(outcome);
    this.showCity(event, outcome);
  }

  private showCity(_event: string, outcome: MatchOutcome): void {
    this.city?.show();
    tellOutcome(outcome);
    tellBackInTown();
    User.Instance.checkNeedPopBag();
  }

  /** A match that a panel has shown leads back to that panel. */
  private comeBack(): void {
    if (gcore.uiMgr.stackIsEmpty()) this.city?.show();
  }

  private showCity2(): void {
    if (!this.city) return this.buildCity();
    this.city.show2();
    tellBackInTown();
    gcore.uiMgr.topNav?.checkRedTips();
    User.Instance.checkNeedPopBag();
  }

  private endLeagueBattle(_event: string, result: MatchEnd): void {
    triggerGuide(Events.Event_Guide_Trigger_LeagueBattle_End);
    this.city?.show();
    tellOutcome(result);
    leadOnAfterLeague(result);
    User.Instance.inBattle = false;
  }

  /** The old town goes at once, behind the overlay: two towns would both obey, and both claim. */
  private changeCity(): void {
    this.interlude.show();
    this.interlude.updateProgress(1, JOURNEY_SECONDS);
    this.city?.destroy();
    this.city = new CityView(this);
    this.city.init(() => this.interlude.close());
  }
}

registerComponent('Main', MainView);
