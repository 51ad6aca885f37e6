/*
 * Maps tutorial actions to what happens on the screen. Handlers receive the town and the command
 * and pick out the parts that they need; the work itself is done by the town's UI, by managers, or
 * by listeners to a dispatched event. Two small factories, passOn and openMix, build handlers that
 * need neither argument.
 */
import { ActivityManager } from '../../common/activity/ActivityManager';
import { BattleManager } from '../../common/battle/BattleManager';
import { AnimUtil } from '../../common/ui/AnimUtil';
import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';
import { gcore } from '../../core/gcore';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import type { Commands } from './Command';

const MixPage = { buildTeam: 0, leagueOpen: 1 };
const CLOSE_AFTER = 1;

const passOn = (event: EventName) => () => core.message.dispatchEvent(event);
/**
 * The outer call fixes the page while the table is built; the inner one runs with the command. The
 * screen opens in the callback of getInfo, so not before that has called back.
 */
const openMix = (page: number) => () =>
  ActivityManager.Instance.getInfo(
    () => void gcore.uiMgr.openUI('prefab_activityMix', GameModule.Activity_Mix, null, page),
  );

/** The bars, the main task, and screens that open over the town. */
export const screenCommands: Commands = {
  [GameConst.MainView_Func_ShowCityUI]({ cityUI }) {
    cityUI.showTask();
    cityUI.showBot();
  },
  [GameConst.Guide_Func_BuildTeam_GetReward_Manual]: ({ cityUI }) => cityUI.showAround(),
  [GameConst.Guide_Func_TopAround_Show]: ({ cityUI }) => cityUI.showAround(),
  [GameConst.MainView_Func_ChapterAnim]: ({ cityUI }, { chapter, content }) => cityUI.showChapter(chapter, content),

  [GameConst.MainView_Func_DownTask]: (_town, { taskId, taskArg }) => User.Instance.downTask(taskId, taskArg),
  [GameConst.MainView_Func_CityTask_RoadGuide]: passOn(Events.Event_CityTask_AutoGuide),
  [GameConst.MainView_Func_ShowPointHand]: passOn(Events.Event_CityTask_showPointHand),
  [GameConst.MainView_Func_CreateBattle]: () => BattleManager.Instance.createBattle(),

  // The explicit true makes setMove2 switch fast running on without asking whether the function is
  // open. The null fills the place of the event name, since setMove2 is also a message listener.
  [GameConst.Guide_Func_MainView_ShowOpenFunc_Manual]({ user }, { funcId }) {
    AnimUtil.showOpenFunc(funcId);
    if (funcId === FuncId.RunFast) user.setMove2(null, true);
  },
  [GameConst.Guide_Func_leagueOpen_Open]: openMix(MixPage.leagueOpen),
  [GameConst.Guide_Func_BuildTeam_Open]: openMix(MixPage.buildTeam),
  [GameConst.Guide_Func_BuildTeam_CharAnim]: passOn(Events.Event_BuildTeam_ManualCharAnim),
  // The finish is reported before the close event goes out, and both wait for the same delay, so
  // listeners to the close event run after the report.
  [GameConst.Guide_Func_BuildTeam_Close](town) {
    town.delay(() => {
      finishGuideAction(GameConst.Guide_Func_BuildTeam_Close_Finish);
      core.message.dispatchEvent(Events.Event_BuildTeam_ManualClose);
    }, CLOSE_AFTER);
  },
};
