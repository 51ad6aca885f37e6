import { ActivityManager } from '../../../common/activity/ActivityManager';
import type { GuideBigStepRecord, GuideStepRecord } from '../../../common/guide/records';
import { gcore } from '../../../core/gcore';
import { GameConst as G } from '../../../model/const/GameConst';
import { GUIDE_FINISHED } from '../../../model/PlayerState';
import { ActivityId } from '../../../names/activities/ActivityId';
import { Events } from '../../../names/Events';
import { CAN_LEVEL_UP } from '../../../names/guide/tutorial';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { atOnce, COACH, on, send, unmasked, vec, withParts } from '../../engine/stepParts';
import { asks, awaiting, coachSays, does, pointAt, press, scene, step, town, until, userSays, wait } from '../steps';
import { byTask, closePopups, onStage, setUp, standing } from './parts';

const FORWARD = { memberId: 1010, compareFunc: 'less', lv: 10 };
const FIRST_STAGE_TASK = 4002;

/** Points at the second stage. The scene before it says when. */
export const SECOND_STAGE_STEP = 'secondStage';

const FIRST_STAGE = 101;
/** After a first stage that was lost or left. It is never saved. */
const RETRY = 'Guide_Step41_Retry';

const isWon = asks(G.Guide_Check_BattleLv, {
  battleLv: FIRST_STAGE,
  revertCheck: true,
  jump2BigStep: { step: RETRY, index: 0 },
});

const bigStep = (next: string, steps: GuideStepRecord[]): GuideBigStepRecord => ({
  next,
  steps,
  preStepFinishAutoExcuteStep1: true,
  preStep: [
    setUp(G.MainView_Func_SetUser, standing(-228, 107, 'left')),
    setUp(G.MainView_Func_CreateNpc, { npc: COACH, ...standing(-100, 110, 'left') }),
  ],
});

const closeLevelUp = () => step('关闭升级弹窗', G.Guide_Func_CloseTeamLevelUpDialog, {});
const pressChallenge = () =>
  press('点击挑战', G.Guide_UI_TopNav_missionDetail_btnLeague, on(Events.Event_Guide_Trigger_missionDetail_Enter));
const canGrow = {
  excuteCheck: asks(G.Guide_Check_PlayerDetailMemberLv, { ...FORWARD, jump2Step: 'closeDetail' }),
};

/** Passes over a big step whose task is behind the player. */
const unlessPast = (taskId: number, next: string) =>
  asks(G.Guide_Check_Task, {
    taskId,
    compareFunc: 'greater',
    revertCheck: true,
    jump2BigStep: { step: next, index: 0 },
  });

/** The league's opening, and the first two stages of the campaign. */
export const closing: Record<string, GuideBigStepRecord> = {
  Guide_Step39: bigStep('Guide_Step40', [
    withParts(coachSays('text00191'), onStage, byTask(4001, 'Guide_Step41', false)),
    userSays('text00192', Anim.user_yiwen_idle),
    coachSays('text00193'),
    coachSays('text00194'),
    withParts(coachSays('text00195'), {
      preStep: [{ func: G.Guide_Func_Action, action: () => ActivityManager.Instance.getInfo() }],
    }),
    scene('计划书', 20),
    town('打开联赛筹备', G.Guide_Func_leagueOpen_Open, {}, unmasked, {
      check: asks(G.Guide_Check_HasActivity, {
        activityId: ActivityId.LeagueOpen,
        jump2BigStep: { step: 'Guide_Step40', index: 2 },
      }),
    }),
    pointAt(
      G.Guide_UI_LeagueOpen_content1,
      'text00196',
      -220,
      vec(20, 40, 1),
      on(Events.Event_Guide_Trigger_EnterLeagueOpen),
    ),
    pointAt(G.Guide_UI_LeagueOpen_content2, 'text00197', 250, vec(20, 30, 1)),
    scene('关闭联赛筹备', 19),
  ]),
  Guide_Step40: bigStep('Guide_Step41', [
    withParts(
      does('回到社区', () => gcore.uiMgr.topNav?.clickShequ()),
      byTask(4001, 'Guide_Step41'),
    ),
    withParts(coachSays('text00198'), onStage),
    scene('教练停下', 22),
    userSays('text00199', Anim.jingya),
    town(
      '组建球队',
      G.MainView_Func_DownTask,
      { taskId: 'setup_team', taskArg: '11' },
      { check: unlessPast(4001, 'Guide_Step41') },
      until(G.MainView_DownTaskFinish),
    ),
  ]),
  Guide_Step41: bigStep('Guide_Step42', [
    withParts(closeLevelUp(), byTask(FIRST_STAGE_TASK, 'Guide_Step42')),
    coachSays('text00200', Anim.talk, { delay: 0.5 }),
    town('教练跟随', G.MainView_Func_NpcFollow, { npc: COACH }, { excuteMask: false }),
    closeLevelUp(),
    press('点击征程', G.Guide_UI_TopNav_Fuben),
    press('点击第一关', G.Guide_UI_TopNav_missionDetail1, on(Events.Event_Guide_Trigger_Fuben_Enter)),
    town('换上便装', G.MainView_Func_changeSpine, {}, unmasked),
    pressChallenge(),
    press('点击前锋', G.Guide_UI_EmBattle_4_9, on(Events.Event_Guide_Trigger_EnterEmbattle), {
      excuteCheck: asks(G.Guide_Check_FormationMemberLv, {
        ...FORWARD,
        line: 4,
        canUpLv: true,
        jump2Step: 'start',
      }),
    }),
    press('点击升级', G.Guide_UI_RoleDetail_upGrade, on(Events.Event_Guide_Trigger_EnterCommonRoleDetail), canGrow),
    wait(1),
    press('再次升级', G.Guide_UI_RoleDetail_upGrade, canGrow, {
      check: asks(CAN_LEVEL_UP, { jump2Step: 'closeDetail' }),
    }),
    wait(0.5),
    press('关闭球员详情', G.Guide_UI_RoleDetail_btnClose, { id: 'closeDetail' }),
    press('点击开始', G.Guide_UI_EmBattle_btnStart, atOnce, { id: 'start' }),
    awaiting('进行比赛', G.Guide_Battle_Finish),
    town(
      '完成第一关',
      G.MainView_Func_DownTask,
      { taskId: 'power_army:101', taskArg: '1' },
      { check: isWon, excuteCheck: unlessPast(FIRST_STAGE_TASK, 'Guide_Step42') },
      unmasked,
      until(G.MainView_DownTaskFinish),
    ),
  ]),
  [RETRY]: bigStep('Guide_Step41', [
    wait(1),
    closePopups(),
    does('回到社区', () => gcore.uiMgr.topNav?.clickShequ()),
    wait(0.5),
    coachSays('story.retry'),
  ]),
  Guide_Step42: bigStep(GUIDE_FINISHED, [
    town(
      '打开征程',
      G.MainView_Func_Special,
      { special: 'openMission' },
      unmasked,
      until(G.GuideFunc_CitySpecial_openMission_Finish),
    ),
    closePopups(),
    press('点击第二关', G.Guide_UI_TopNav_missionDetail2, on(Events.Event_Guide_Trigger_CloseDropCommon), {
      id: SECOND_STAGE_STEP,
    }),
    closePopups(),
    pressChallenge(),
    press('点击开始', G.Guide_UI_EmBattle_btnStart, on(Events.Event_Guide_Trigger_EnterEmbattle), atOnce, send, {
      excuteMask: false,
    }),
  ]),
};
