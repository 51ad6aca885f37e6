import { toTown } from '../../common/goto/steps';
import type { GuideStepRecord } from '../../common/guide/records';
import { rewardShows } from '../../common/reward/rewardShows';
import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { popMgr } from '../../core/view/popup/popMgr';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import type { GuideFunc } from '../../model/guides';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import type { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { dispatch } from '../engine/dispatch';
import { sayInTown, type TownLine } from '../engine/townCommands';
import { type Closing, findTarget, type Highlight, highlight, type TargetArg } from './highlight';
import type { RunningGuide } from './RunningGuide';

interface Speech extends Closing {
  content: string;
  head?: string;
  pos: PointData;
  alpha?: number;
}

interface Dispatch {
  event: EventName;
  arg?: unknown;
  preFinish?: boolean;
  finishTime?: number;
  finishCurrStep?: boolean;
}

/** Seconds. */
const Delay = { banner: 0.6, town: 0.1, hand: 0.1, windows: 1, look: 0.1, retry: 1 };
/** Looks for a node that its screen may still be laying out. */
const LOOKS = 10;

const isAllSeen = () => !rewardShows.size;

function closeWindows(): void {
  gcore.uiMgr.closeAllDialog();
  popMgr.Instance.clearPopWindow();
}

/**
 * The window over the target: it has opened by itself, or the player has opened it. The queue forgets one that has shown
 * rewards of its own, so any dialog over the target's panel or dialog counts.
 */
function coverOf(target?: Node): Node | undefined {
  const { dialog, dialogLayer, windowLayer } = gcore.uiMgr;
  const popup = popMgr.Instance.openWindow;
  if (popup?.activeInHierarchy) return target?.isBelow(popup) ? undefined : popup;
  if (!dialog?.node.activeInHierarchy || !target || !windowLayer || !dialogLayer) return undefined;
  const isOverDialogs = dialog.node.parent === dialogLayer && !target.isBelow(dialog.node);
  return target.isBelow(windowLayer) || (isOverDialogs && target.isBelow(dialogLayer)) ? dialog.node : undefined;
}

/** What a step of a branch guide can do, by name. Each gets the step's `actionArg`, and can end that step only. */
export function branchActions(guide: RunningGuide, step: GuideStepRecord): Record<string, GuideFunc> {
  const { timers, widgets } = guide;
  const finish = () => guide.finishSmallStep(step);
  const closing = (arg: Closing) => () => {
    if (arg.closeExcuteNextStep) guide.excuteGuideFunc();
    if (arg.finishCurrStep) finish();
  };

  function withTarget(arg: TargetArg, use: (target: Node) => void, onMissing: () => void): void {
    const brought = guide.handleArg?.ui;
    let leftTo: Node | undefined;
    const look = (left: number) => {
      const target = findTarget(arg, brought);
      const cover = coverOf(target);
      if (cover) {
        // The player closes that window first. A second tap, right after that, is for nothing beneath it.
        if (popMgr.Instance.awaitsPlayer) {
          guide.uncover();
          if (cover !== leftTo) cover.once('destroyed', () => guide.coverAgain(step));
          leftTo = cover;
        }
        return timers.after(Delay.look, () => look(left));
      }
      if (guide.isNeedless(step)) return;
      if (target) return use(target);
      // That window has led him elsewhere.
      if (leftTo) guide.uncover();
      if (left) timers.after(Delay.look, () => look(left - 1));
      else if (arg.retry) timers.after(Delay.retry, () => look(0));
      else guide.goOnWithout(onMissing);
    };
    timers.after(arg.delay, () => look(LOOKS));
  }

  function backToTown(arg?: { exclude?: string; jump?: number } | null): void {
    const panel = gcore.uiMgr.getCurPanel();
    const mayStay = !!panel && panel === arg?.exclude;
    if (!mayStay && User.Instance.inBattle) return;
    if (!isAllSeen()) return timers.when(isAllSeen, () => backToTown(arg));
    closeWindows();
    if (mayStay && arg?.jump !== undefined) {
      guide.jump(arg.jump);
      return guide.excuteGuideFunc();
    }
    if (mayStay) return finish();
    // Also from the town itself: another tab's panel may be on its way.
    timers.after(Delay.town, () => {
      if (!isAllSeen()) return backToTown(arg);
      toTown();
      finish();
    });
  }

  return {
    [GameConst.Guide_Func_HighLight](arg: Highlight) {
      const show = (target: Node) => {
        highlight(widgets.light, target, arg, closing(arg));
        guide.checkInBug();
      };
      withTarget(arg, show, closing(arg));
    },
    [GameConst.Guide_Func_Hand](arg: TargetArg & Closing & { pos: PointData; scale?: PointData }) {
      const show = (target: Node) => widgets.hand.show(arg.pos, target, closing(arg), arg.scale);
      withTarget({ ...arg, delay: Delay.hand }, show, finish);
    },
    [GameConst.Guide_Func_Dialog]: (arg: Speech) =>
      widgets.dialog.show(getText(arg.content), arg.head ?? '', arg.pos, closing(arg), arg.alpha),
    [GameConst.Guide_Func_CloseHighLight]: () => widgets.light.close(),
    [GameConst.Guide_Func_BackMain]: backToTown,
    [GameConst.Guide_Func_OpenFunc]: (arg: Closing & { funcId: FuncId }) =>
      timers.after(Delay.banner, () => {
        const func = User.Instance.getFuncData(arg.funcId);
        closeWindows();
        if (func) void gcore.uiMgr.openUI('prefab_funcOpen', GameModule.FuncOpen, null, func, closing(arg));
        else closing(arg)();
      }),
    [GameConst.Guide_Func_OpenActivity]({ id }: { id: ActivityId }) {
      if (id === ActivityId.LeagueOpen)
        void gcore.uiMgr.openUI('prefab_activityMix', GameModule.Activity_Mix, null, 1).then(finish);
    },
    [GameConst.Guide_Func_DispatchEvent]({ event, arg, preFinish, finishTime, finishCurrStep }: Dispatch) {
      if (preFinish) finish();
      dispatch(event, arg);
      if (finishTime || finishCurrStep) timers.after(finishTime, finish);
    },
    [GameConst.Guide_Func_Wait]: ({ time }: { time: number }) => timers.after(time, finish),
    [GameConst.Guide_Func_Close_AllWindow]: ({ delay }: { delay?: boolean }) =>
      timers.after(delay ? Delay.windows : 0, () => {
        closeWindows();
        finish();
      }),
    [GameConst.Guide_Func_Action]: ({ action }: { action: () => unknown }) => action(),
    [GameConst.Guide_Func_Order]() {
      User.Instance.order();
      finish();
    },
    [GameConst.Guide_Func_TopArround]: (command: object) => dispatch(Events.Event_TopArround_Func, command),
    [GameConst.Guide_Func_MainView_Dialog]: (line: TownLine) => sayInTown(line, timers, onTap => guide.showMask(onTap)),
    [GameConst.Guide_Func_Custom]({ func }: { func: string }) {
      if (func !== 'openNoticeMonthCard') return;
      dispatch(Events.Event_Activity_GetActivityData, ActivityId.Tequan);
      const card = User.Instance.activityData as { isDorrin?: boolean } | undefined;
      if (!card?.isDorrin) return finish();
      closeWindows();
      core.scheduler.nextFrameTask(
        () => void gcore.uiMgr.openUI('prefab_notice_monthcard', GameModule.Activity_NoticeMonthCard).then(finish),
      );
    },
  };
}
