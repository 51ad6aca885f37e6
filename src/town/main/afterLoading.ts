import { ActivityManager } from '../../common/activity/ActivityManager';
import { PreloadManager } from '../../common/preload/PreloadManager';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import { mainGuide } from '../../model/guides';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { douyinFeedCheckSwitchScene, enterCoffeeHouse, isFromFeedAd } from './feedJumps';
import { BXCommonLogin, shareGetUserPlaformInfo } from './hostReports';
import type { MainView } from './MainView';

/** Seconds after the town is first seen. */
const AFTER = { hostIsTold: 0.5, publisherLogin: 3, feedJump: 5 };

/** Functions whose tutorials may still wait, in the order in which they are offered. */
const GUIDED_FUNCTIONS = [
  FuncId.FormationGroup,
  FuncId.NumberSkill,
  FuncId.Equip,
  FuncId.Coffee,
  FuncId.Laolunsi,
  FuncId.TeamBattle,
  FuncId.CoachGroup,
  FuncId.Hot,
  FuncId.SkillVideo,
  FuncId.TimedChallenge,
  FuncId.MingRenTang,
];

/** All that follows once a town stands and may be seen. */
export function afterLoading(main: MainView): void {
  main.interlude.close();
  Logger.info('[Preload] 预加载完毕关闭页面');
  core.message.dispatchEvent(Events.Event_Guide_Trigger_EnterMain);
  mainGuide.handlePreStep();
  triggerGuide(Events.Event_Guide_Trigger_EnterMain);
  tellBackInTown();
  checkOpenFunc();
  implicitPreload();
  main.delayTask(() => SdkManager.Instance.sdk?.onEnterMainCity(), AFTER.hostIsTold);
  if (isFromFeedAd()) main.delayTask(() => douyinFeedCheckSwitchScene(main), AFTER.feedJump);
  else returnToRooms(main);
  shareGetUserPlaformInfo();
  main.delayTask(() => BXCommonLogin(main), AFTER.publisherLogin);
}

/** For tutorials that wait for the player's return. */
export function tellBackInTown(): void {
  triggerGuide(Events.Event_Guide_Trigger_BackMain, User.Instance.getTaskId());
  finishGuideAction(GameConst.MainView_Func_backMain);
}

function checkOpenFunc(): void {
  const { hasFHLX, isFuncOpen } = User.Instance;
  if (ActivityManager.Instance.getActivity(ActivityId.YiYuanTeHui))
    triggerGuide(Events.Event_Guide_Trigger_FHLX_trigger);
  for (const id of [...(hasFHLX ? [FuncId.Collect] : []), ...GUIDED_FUNCTIONS])
    if (isFuncOpen(id)) triggerGuide(Events.Event_Guide_Trigger_OpenFunc, id);
}

function implicitPreload(): void {
  const preloads = PreloadManager.Instance;
  preloads.loadBase();
  preloads.loadChildGameModuleWithFuncId(GameModule.Union, FuncId.Union);
  preloads.loadChildGameModuleWithFuncId(GameModule.UnionUI, FuncId.Union);
  preloads.loadChildGameModuleWithFuncId(GameModule.UnionTeam, FuncId.UnionTeam);
}

const enterPipei = () => void gcore.uiMgr.openPanel('prefab_pipei', GameModule.Pipei);

/** Takes the player back to where others wait for him. */
function returnToRooms(main: MainView): void {
  const { hasCoffeeRoom, hasFcMatchRoom, inPipeiBattle } = User.Instance;
  if (hasCoffeeRoom) enterCoffeeHouse(main);
  if (hasFcMatchRoom) void gcore.uiMgr.openPanel(UI.teambattle, GameModule.TeamBattle, true);
  core.message.on(Events.Event_Reconnect_Pipei, enterPipei, main);
  if (inPipeiBattle) enterPipei();
}
