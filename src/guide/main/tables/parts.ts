import type { GuideActionEntry, GuideBigStepRecord, GuideStepRecord } from '../../../common/guide/records';
import { gcore } from '../../../core/gcore';
import { GameConst as G } from '../../../model/const/GameConst';
import { GUIDE_FINISHED } from '../../../model/PlayerState';
import { Events } from '../../../names/Events';
import { CAN_LEVEL_UP } from '../../../names/guide/tutorial';
import { TaskState } from '../../../names/TaskState';
import { COACH, on, type StepPart, vec, withParts } from '../../engine/stepParts';
import { SQUAD_LIST } from '../../paths';
import { asks, does, explain, press, pressFirst, wait } from '../steps';

/**
 * The beginning of a big step on the way to a main task, for whoever is at another place of the story.
 * @param isReport whether the last of its steps reports that task
 */
export function byTask(taskId: number, next: string, isReport = true): StepPart {
  const isTask = { taskId, revertCheck: true };
  const conditions = [
    { arg: { ...isTask, compareFunc: 'greater', jump2BigStep: { step: next, index: 0 } } },
    // Still to be claimed, and that may fail: left now, the story would run ahead of the tasks for good.
    { arg: { ...isTask, compareFunc: 'equal', state: TaskState.done, jump2LastStep: isReport } },
    // Who comes back while an earlier task is open goes back to that one: nothing else would report it.
    {
      arg: {
        ...isTask,
        compareFunc: 'less',
        state: TaskState.running,
        initOnly: true,
        jump2BigStep: { step: 'Guide_Step1', index: 0 },
      },
    },
  ];
  return { check: { action: G.Guide_Check_Task, conditions } };
}

export type Facing = 'left' | 'right';

/** Fields of a command that place a figure. */
export const standing = (x: number, y: number, facing: Facing) => ({
  pos: vec(x, y),
  scale: vec(facing === 'left' ? -1 : 1, 1, 1),
});

/** A command that sets the scene. */
export const setUp = (action: string, fields: object): GuideActionEntry => ({
  func: G.Guide_Func_MainView,
  action,
  ...fields,
});

/** The step waits until the town shows, with the coach in it. */
export const onStage: StepPart = {
  ...on(Events.Event_Guide_Trigger_EnterMain),
  trigger2: { event: G.MainView_CreateNpc_Finish, condition: COACH },
};

export const closePopups = () => does('关闭弹窗', () => gcore.uiMgr.closeAllDialog());

const stepKey = (number: number): string => `Guide_Step${number}`;

/** Numbers big steps from 1; the last one leads to `last`. */
export const chain = (bigSteps: ((next: string) => Omit<GuideBigStepRecord, 'next'>)[], last = GUIDE_FINISHED) =>
  Object.fromEntries(
    bigSteps.map((make, i): [string, GuideBigStepRecord] => {
      const next = i + 1 < bigSteps.length ? stepKey(i + 2) : last;
      return [stepKey(i + 1), { next, preStepFinishAutoExcuteStep1: true, ...make(next) }];
    }),
  );

/**
 * The steps around a scripted match, for the start of a big step. Who has won it and left the game goes on after it;
 * who has left the match without winning is back at `play`.
 */
export function aroundMatch(
  battleLv: number,
  { before, play, after }: Record<'before' | 'play' | 'after', GuideStepRecord[]>,
): GuideStepRecord[] {
  const isAhead = asks(G.Guide_Check_BattleLv, { battleLv, jump2Step: before.length + play.length });
  const isBehind = asks(G.Guide_Check_BattleLv, { battleLv, revertCheck: true, jump2Step: before.length });
  return [
    withParts(before[0], { excuteCheck: isAhead }),
    ...before.slice(1),
    ...play,
    withParts(after[0], { check: isBehind }),
    ...after.slice(1),
  ];
}

/**
 * From the navigation bar to the best player's next level, and out of his dialog again. Who has spent his experience
 * before hears that this will do.
 */
export const trainBestPlayer = (): GuideStepRecord[] => [
  press('点击球员', G.Guide_UI_TopNav_Role),
  pressFirst('点击核心球员', SQUAD_LIST, on(Events.Event_Guide_Trigger_EnterRole)),
  explain('story.trained', on(Events.Event_Guide_Trigger_EnterCommonRoleDetail), {
    excuteCheck: asks(CAN_LEVEL_UP, { revertCheck: true, jump2Step: 'upgrade' }),
  }),
  press('点击升级', G.Guide_UI_RoleDetail_upGrade, {
    id: 'upgrade',
    excuteCheck: asks(CAN_LEVEL_UP, { jump2Step: 'closeDetail' }),
  }),
  wait(1.2),
  press('关闭球员详情', G.Guide_UI_RoleDetail_btnClose, { id: 'closeDetail' }),
];
