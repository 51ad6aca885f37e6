import { ActivityManager } from '../../common/activity/ActivityManager';
import { openTopNav, openTopUI } from '../../common/bars/openBars';
import { BattleManager } from '../../common/battle/BattleManager';
import { TipManager } from '../../common/tips/TipManager';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { popMgr } from '../../core/view/popup/popMgr';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import { mainGuide } from '../../model/guides';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { GuideType, REMATCH_STEP, SCRIPTED_STAGE_BASE } from '../../names/guide/tutorial';
import { popType, popWeight } from '../../names/screens/popups';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { MainView } from './MainView';
import { showPowerRise } from './showPowerRise';

declare module '../../net/Replies' {
  interface Replies {
    'player@guideExploreReward': { reward: RewardRecord[] };
  }
}

/** The server counts the scripted stages of the shorter tutorial from here. */
const SCRIPTED_STAGES = { base: SCRIPTED_STAGE_BASE, count: 5 };
/** The match that the player is meant to lose, and the big step in which he does. */
const LOST_MATCH = { stage: 3, step: `Guide_Step${REMATCH_STEP[GuideType.matches]}` };
const AFTER = { guideIsTold: 0.2, townIsBuilt: 0.5 };

/** Turns the server's number of a scripted stage into the client's. */
export function restoreScriptedStage(): void {
  const user = User.Instance;
  const stage = user.armyId - SCRIPTED_STAGES.base;
  if (stage >= 1 && stage <= SCRIPTED_STAGES.count) user.armyId = stage;
  user.armyId ||= 1;
  if (user.armyId === LOST_MATCH.stage && mainGuide.currGuideEqual(LOST_MATCH.step)) user.tempData = 'loseBattle';
}

function initTops(isHidden: boolean): void {
  for (const bar of [gcore.uiMgr.topUI, gcore.uiMgr.topNav]) bar?.[isHidden ? 'hide' : 'show']();
  void openTopUI(isHidden);
  void openTopNav(isHidden);
}

/** The shorter tutorial begins without a town. This does for it what the town does for the other one. */
export class PreTown {
  constructor(private readonly main: MainView) {}

  start(): void {
    const { main } = this;
    const { message } = core;
    message.on(
      Events.Event_MainView_Func_EnterLoacalBattle,
      (_event, step: { callback?: () => void }) => this.enterLoaclBattle(step),
      main,
    );
    message.on(Events.Event_MainView_Func_EnterMissionBattle, () => this.enterMissionBattle(), main);
    message.on(
      Events.Event_MainView_Func_ShowBattleUp,
      (_event, isSingle) =>
        showPowerRise(main, !!isSingle, () => finishGuideAction(GameConst.MainView_Func_BattleUp_Show_Finish)),
      main,
    );
    message.on(Events.Event_MainView_Func_ShowBattleTops, (_event, isHidden) => initTops(!!isHidden), main);
    message.on(Events.Event_MainView_Func_GetTenTop, () => this.getTenDrop(), main);
    message.on(Events.Event_MainView_Func_OpenFirstCharge, () => this.openFirstCharge(), main);
    message.on(Events.Event_MainView_Func_ShowJihuashu, () => this.openJihuashu(), main);
    CardFactory.Instance.init();
    message.dispatchEvent(Events.Event_Guide_Trigger_EnterMain);
    if (!mainGuide.currGuideEqual('Guide_Step1')) initTops(true);
    main.delayTask(() => this.goOn(), AFTER.guideIsTold);
  }

  private goOn(): void {
    const { main } = this;
    triggerGuide(Events.Event_Guide_Trigger_EnterMain);
    main.refetchActivities();
    if (!mainGuide.finish()) return;
    if (User.Instance.isFuncOpen(FuncId.City)) main.delayTask(() => main.buildCity(), AFTER.townIsBuilt);
    else void gcore.uiMgr.openUI('prefab_mission', GameModule.Mission);
  }

  /** The first match is a recording. */
  private enterLoaclBattle({ callback }: { callback?: () => void }): void {
    this.main.resLoader.loadAsset('battle/battle_newGuide', GameModule.Common, 'json', ({ value }) => {
      User.Instance.armyId = 0;
      BattleManager.Instance.playVedio(value as Parameters<BattleManager['playVedio']>[0]);
      callback?.();
    });
  }

  private enterMissionBattle(): void {
    User.Instance.armyId ||= 1;
    BattleManager.Instance.createBattle();
  }

  /** After a new login, a server may refuse what it has given already. No other refusal may cost the gift: it is asked for twice. */
  private getTenDrop(isLast = false): void {
    const goOn = () => finishGuideAction(GameConst.Guide_GetReward_Finish, null);
    Network.Instance.ask(
      Actions.GetguideExploreReward,
      ({ data }) => gcore.uiMgr.showDropReward(data.reward, goOn),
      () => (isLast ? goOn() : this.getTenDrop(true)),
    );
  }

  private openFirstCharge(): void {
    const open = () => gcore.uiMgr.openUI(UI.activity_firstcharge, GameModule.Activity_FirstCharge, null, 'dialog');
    ActivityManager.Instance.getInfo(() =>
      popMgr.Instance.addPopup(popType.ActivityFirstCharge, popWeight.ActivityFirstCharge, open),
    );
  }

  private openJihuashu(): void {
    const answer = () => finishGuideAction(GameConst.Guide_Func_ShowFangChanJiHuaShu_Finish, null);
    this.main.loadSpriteFrame('textures/city/guide/sprite_city_guide_jihuashu/spriteFrame', GameModule.Main, plan =>
      TipManager.Instance.showOpenfunc(plan, getText('text01464'), answer),
    );
  }
}
