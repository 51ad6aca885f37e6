import { taskIdConfig } from '../../../common/goto/tours';
import type { GuideBigStepRecord, GuideStepRecord } from '../../../common/guide/records';
import { GameConst as G } from '../../../model/const/GameConst';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { CityPlayerAnim } from '../../../names/town';
import { COACH, COACH_GAP, on, unmasked, vec, withParts } from '../../engine/stepParts';
import { tellTown } from '../../engine/townCommands';
import { doing, town, until } from '../steps';
import { byTask, type Facing, onStage, setUp, standing } from './parts';

/** Somebody of the cast, and where he stands. */
export type Extra = [npc: string, x: number, y: number, facing: Facing];

interface Errand {
  /** The main task that it belongs to. Who is past that passes over the big step. */
  task: number;
  /** Where the user is found after a new login; the coach stands to his right. */
  at: [x: number, y: number];
  cast?: Extra[];
  steps: GuideStepRecord[];
}

const SPOT = 'city/guide/prefab_city_guide_spot';

const idling = ([npc, ...place]: Extra) => ({ npc, fsm: 'idle', anim: CityPlayerAnim.idle, ...standing(...place) });

/** A big step of the story, which can be entered afresh at its beginning. */
export const errand =
  ({ task: taskId, at: [x, y], cast = [], steps: [first, ...rest] }: Errand) =>
  (next: string): Omit<GuideBigStepRecord, 'next'> => ({
    preStep: [
      setUp(G.MainView_Func_SetUser, standing(x, y, 'right')),
      ...cast.map(extra => setUp(G.MainView_Func_CreateNpc, idling(extra))),
      setUp(G.MainView_Func_CreateNpc, idling([COACH, x + COACH_GAP, y, 'left'])),
    ],
    steps: [withParts(first, onStage, byTask(taskId, next)), ...rest],
  });

/** Brings somebody in, or to another place. */
export const place = (...extra: Extra) => town('人物就位', G.MainView_Func_CreateNpc, idling(extra));

export const placeUser = (x: number, y: number, facing: Facing) =>
  town('主角就位', G.MainView_Func_SetUser, standing(x, y, facing));

/** The user and the coach side by side, for a word. Others join them from the left: the user then faces that way. */
export const meet = (x: number, y: number, facing: Facing = 'right') => [
  placeUser(x, y, facing),
  place(COACH, x + COACH_GAP, y, 'left'),
];

/** The same, wherever the user stands. */
export const turnToCoach = () =>
  town('教练上前', G.MainView_Func_Special, { special: 'coachBeside' }, until(G.Guide_ActionFinsh));

export const walkUser = (x: number, y: number) =>
  town('主角上前', G.MainView_Func_UserMove, { pos: vec(x, y), duration: 1.5 }, until(G.MainView_UserMove_Finish));

/** Somebody runs up from a place outside the picture. */
export const arrives = (from: Extra, x: number, y: number) =>
  town(
    '人物登场',
    G.MainView_Func_CreateNpc,
    { ...idling(from), target: vec(x, y) },
    until(G.MainView_Player_FinishMove),
  );

/** Somebody goes to his place on the pitch; nobody waits for that. */
export const leaves = (npc: string, x: number, y: number) =>
  town('人物退场', G.MainView_Func_NpcMove, { npc, target: vec(x, y), duration: 2, scale: vec(-1, 1, 1) });

export const banner = (chapter: number, content: string) =>
  town('章节', G.MainView_Func_ChapterAnim, { chapter, content }, until(G.MainView_Func_ChapterAnim_Finish));

export const coachFollows = () => town('教练跟随', G.MainView_Func_NpcFollow, { npc: COACH });

/** The coach falls in, and the task bar shows the way, as soon as it has that task. */
export const showWay = (task: number) => [
  coachFollows(),
  doing(
    '指路',
    (_done, timers) =>
      timers.when(
        () => User.Instance.getMainTaskId() >= task,
        () => tellTown({ action: G.MainView_Func_CityTask_RoadGuide }),
      ),
    until(G.MainView_Func_CityTask_RoadGuide_Finish),
  ),
];

/** Shows the way to the ring of a main task, and waits until the user has walked into it. */
export const goTo = (task: number) => [
  ...showWay(task),
  town('放置目标点', G.MainView_Func_CreateTrigger, { prefab: SPOT, pos: taskIdConfig[task]!.circlePos }, unmasked),
  town('到达目标点', G.MainView_Func_RemoveTrigger, { prefab: SPOT }, on(Events.Event_Guide_User_Contact), {
    startMask: false,
  }),
];

export const fixGoal = (name: 'left' | 'right') =>
  town(
    '修球门',
    G.MainView_Func_Execute_Door,
    { name },
    on(Events.Event_Guide_execute_FixDoor),
    unmasked,
    until(G.MainView_Func_Finish_Door, name),
  );

export const breakWall = (name: string) =>
  town(
    '砸墙',
    G.MainView_Func_Building_OpenCollider,
    { name },
    unmasked,
    until(G.MainView_Func_Building_Contact_Finish, name),
  );

/** The sign lights up; the match begins when the user walks into it. */
export const playMatch = () =>
  town('进行比赛', G.MainView_Func_CityBattle_ShowFont, {}, unmasked, until(G.Guide_Battle_Finish));

/** Completes the main task. Saved any sooner, the story would run ahead of a task whose report or claim has failed. */
export const finishTask = () =>
  town('完成任务', G.MainView_Func_DownTask, { taskId: 'army', taskArg: '1' }, until(G.MainView_DownTaskFinish));
