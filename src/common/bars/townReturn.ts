import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { ActivityManager } from '../activity/ActivityManager';

declare module '../../net/Replies' {
  interface Replies {
    /** For each further town, how far the player is with it; 0 until they may go there. */
    'player@getViewDlcState': { dlcStateArr: number[] };
  }
}

const isRunning = (id: ActivityId) => !ActivityManager.Instance.isActivityFinish(id);
const isPending = (guide: string) => !branchGuide.checkGuideDown(guide);

/** Shows what has happened while the player was away from the town. A match over it is away, too. */
export function showHeldBack(): void {
  const user = User.Instance;
  if (user.inBattle) return;
  for (const id of [...user.recordFuncOpenIdMap.keys()]) core.message.dispatchEvent(Events.Event_ShowOpenFunc, id);
  if (user.recordStreetBoxsArray.length > 0) core.message.dispatchEvent(Events.Event_streetBox);
  for (const dialog of user.recordStreetDialog.splice(0)) dialog.open();
}

/** After the first payment of a day: what paying more would earn. */
export function offerRecharge(): void {
  if (!User.Instance.enterSheQuViewMap.delete(UI.activity_leichong) || !isRunning(ActivityId.LeiChong)) return;
  const open = () => gcore.uiMgr.openUI(UI.activity_leichong, GameModule.Activity_LeiChong);
  popMgr.Instance.addPopup(popType.leichong, popWeight.ActivityFirstCharge, open);
}

/** Starts the branch guides that wait for the last panel to close. */
export function triggerWaitingGuides(isInTown: boolean): void {
  if (isInTown && isRunning(ActivityId.YiYuanTeHui)) triggerGuide(Events.Event_Guide_Trigger_FHLX_trigger);
  if (isPending(GameConst.guide_branch_gotoBrazil))
    Network.Instance.send(Actions.PlayerGetViewDlcState, ({ data }) => {
      if ((data.dlcStateArr?.[0] ?? 0) > 0) triggerGuide(Events.Event_Guide_Trigger_GotoBrazil_trigger);
    });
  if (isPending(GameConst.guide_branch_brazilTraining) && !isPending(GameConst.guide_branch_skillVideo))
    triggerGuide(Events.Event_Guide_Trigger_BrazilTraining_trigger);
}
