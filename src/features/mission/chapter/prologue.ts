import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import { GameConst } from '../../../model/const/GameConst';
import { finishGuideAction, triggerStep } from '../../../model/guideEvents';
import { isLedTo, mainGuide } from '../../../model/guides';
import { LAST_SCRIPTED_STAGE } from '../../../model/PlayerState';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { popType } from '../../../names/screens/popups';

const DRAW_STEPS = ['Guide_Step4', 'Guide_Step13'];
const DRAW_BUTTON = { x: 291, y: -290, yInPrologue: -453 };

function openDraw(): void {
  if (mainGuide.finish() || DRAW_STEPS.some(step => isLedTo(step, 1)))
    void gcore.uiMgr.openPanel('prefab_drop', GameModule.Drop);
}

/** What the chapter screen has in the alternative tutorial, where the town and its draws come later. */
export function layOutForAlternativeGuide(view: BaseView, inPrologue: boolean): void {
  const hasTask = User.Instance.getMainTaskId() !== GameConst.finish_all_task_id;
  view.setShown('btn_drop', true);
  view.getNode('btn_drop')!.setPosition(DRAW_BUTTON.x, inPrologue ? DRAW_BUTTON.yInPrologue : DRAW_BUTTON.y);
  view.onClickNode('btn_drop', openDraw);
  for (const name of ['spot', 'tip']) view.setShown(name, !inPrologue);
  view.setShown('task', !inPrologue && hasTask);
  // It leads to the town, whose guides would begin before their time.
  view.setShown('btn_back', User.Instance.isFuncOpen(FuncId.City));
}

/** That tutorial starts its matches from the chapter screen, which then shows their rewards. */
export function hearScriptedMatches(view: BaseView, reload: () => void): void {
  const goOn = () => {
    triggerStep(Events.Event_Guide_Trigger_EnterMission);
    finishGuideAction(GameConst.Guide_GetReward_Finish, null);
    if (User.Instance.armyId !== LAST_SCRIPTED_STAGE + 1) reload();
  };
  core.message.on(
    Events.Event_Battle_End,
    (_event, end) => {
      if (end !== 'quit' && end?.win)
        gcore.uiMgr.showDropReward(end.leagueResult?.reward, goOn, true, popType.missionReward);
    },
    view,
  );
}
