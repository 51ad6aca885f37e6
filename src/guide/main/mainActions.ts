import { guideWidgets } from '../../common/guide/guideWidgets';
import { TipManager } from '../../common/tips/TipManager';
import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { PointData } from '../../engine/pixi';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import type { GuideFunc } from '../../model/guides';
import { Events } from '../../names/Events';
import { dispatch } from '../engine/dispatch';
import type { StepTimers } from '../engine/StepTimers';
import { sayInTown, type TownLine, tellTown } from '../engine/townCommands';
import { type Highlight, highlight } from './highlight';
import type { MainMask } from './MainMask';
import type { RunningStep } from './RunningStep';

/** What the actions need of the engine. */
interface Engine {
  smallStepData?: RunningStep;
  mask: MainMask;
  funcOf(name: string): unknown;
  finishSmallStep(step?: RunningStep): void;
}

interface Speech {
  content: string;
  head: string;
  pos: PointData;
  finishCurrStep?: boolean;
}

const CLOSE_TEAM_AFTER = 1;

const report = () => finishGuideAction(GameConst.Guide_ActionFinsh);

/** What steps of the main guide can do, by name. Each gets its step's `actionArg`. */
export function mainActions(engine: Engine): Record<string, GuideFunc> {
  const step = () => engine.smallStepData!;
  /** A callback that ends the step which is current now. */
  const ending = (running = step()) => engine.finishSmallStep.bind(engine, running);
  return {
    [GameConst.Guide_Func_MainView]: tellTown,
    [GameConst.Guide_Func_CreateBattle]: tellTown,
    [GameConst.Guide_Func_MainView_Dialog]: (line: TownLine) =>
      sayInTown(line, step().timers, onTap => engine.mask.show(onTap)),
    [GameConst.Guide_Func_HighLight]: (arg: Highlight) => highlight(step(), arg),
    [GameConst.Guide_Func_Dialog]: ({ content, head, pos, finishCurrStep }: Speech) =>
      guideWidgets.dialog.show(getText(content), head, pos, finishCurrStep ? ending() : null),
    [GameConst.Guide_Func_Action]: ({ action }: { action?: (timers: StepTimers) => void }) => action?.(step().timers),
    [GameConst.Guide_Func_DispatchEvent]({
      event,
      arg,
      delayTime,
    }: {
      event: EventName;
      arg?: unknown;
      delayTime?: number;
    }) {
      const { timers } = step();
      dispatch(event, arg);
      timers.after(delayTime, report);
    },
    [GameConst.Guide_Func_Wait]: ({ time }: { time?: number }) => time && step().timers.after(time, report),
    [GameConst.Guide_Func_OpenUI]: ({ ui, moudle }: { ui: string; moudle: string }) => gcore.uiMgr.openUI(ui, moudle),
    [GameConst.Guide_Func_Rename]: () => TipManager.Instance.showRename(ending(), true),
    [GameConst.Guide_Func_BuildTeam_BigWardAnim]: () => dispatch(Events.Event_BuildTeam_ManualCharAnim),
    [GameConst.Guide_Func_CloseBuildTeam]: () =>
      core.scheduler.delayTask(() => dispatch(Events.Event_BuildTeam_ManualClose), CLOSE_TEAM_AFTER),
    [GameConst.Guide_Check_HasFunc]: ({ func }: { func: string }) => !!engine.funcOf(func),

    // The main view answers these while there is no town.
    [GameConst.Guide_Func_Create_First_Battle]: () =>
      dispatch(Events.Event_MainView_Func_EnterLoacalBattle, { callback: ending() }),
    [GameConst.Guide_Func_EnterMissionBattle]: () => dispatch(Events.Event_MainView_Func_EnterMissionBattle),
    [GameConst.Guide_Func_BattleUp_Show]: () => dispatch(Events.Event_MainView_Func_ShowBattleUp, true),
    [GameConst.Guide_Func_Open_FirstCharge]: () => dispatch(Events.Event_MainView_Func_OpenFirstCharge),
    [GameConst.Guide_Func_Showjihuashu]: () => dispatch(Events.Event_MainView_Func_ShowJihuashu),
    [GameConst.Guide_Func_GetTenDrop]() {
      dispatch(Events.Event_MainView_Func_GetTenTop);
      engine.finishSmallStep();
    },
  };
}
