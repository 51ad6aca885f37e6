import type { GuideBigStepRecord, GuideCheckRecord, GuideStepRecord } from '../../../common/guide/records';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { director } from '../../../engine/scene/Director';
import { GameConst as G } from '../../../model/const/GameConst';
import { finishGuideAction } from '../../../model/guideEvents';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { GuideBattle } from '../../../names/match/battle';
import { needsName } from '../../engine/needsName';
import { rewardsShow } from '../../engine/rewardsShow';
import { on, unmasked, withParts } from '../../engine/stepParts';
import { CAMPAIGN, WINDOW } from '../../paths';
import { asks, awaiting, doing, explain, pointAt, press, step, until, wait } from '../steps';
import { aroundMatch, chain, closePopups, trainBestPlayer } from './parts';

const STAGES = `${CAMPAIGN}/Mission`;
const DRAWN_PLAYER = `${WINDOW}/prefab_drop/reward/prefab_drop_result`;
const ANSWER_SECONDS = 12;
const TEAM_TASK = 4001;
const CHAPTER_SCREEN = { ui: 'prefab_mission', moudle: GameModule.Mission };

const showBars = () => core.message.dispatchEvent(Events.Event_MainView_Func_ShowBattleTops);
const inCampaign = on(Events.Event_Guide_Trigger_EnterMission);

/** A big step that begins on the chapter screen. */
const fromCampaign =
  ([first, ...rest]: GuideStepRecord[]) =>
  (): Omit<GuideBigStepRecord, 'next'> => ({
    initFuncs: [{ func: G.Guide_Func_OpenUI, ...CHAPTER_SCREEN }],
    steps: [withParts(first, inCampaign, { preStep: [{ func: G.Guide_Func_Action, action: showBars }] }), ...rest],
  });

const pointAtStage = (stage: GuideBattle, content: string) =>
  pointAt(`${STAGES}/mission${stage}`, content, stage > 2 ? -330 : 250);
const playStage = () => step('进行比赛', G.Guide_Func_EnterMissionBattle, {}, unmasked, until(G.Guide_Battle_Finish));

/** A stage that is played until it is won, and its rewards. */
function winStage(stage: GuideBattle, content: string) {
  const steps = aroundMatch(stage, {
    before: [wait(0.5), pointAtStage(stage, content)],
    play: [playStage()],
    after: [awaiting('领取奖励', G.Guide_GetReward_Finish), wait(0.5)],
  });
  // Who comes back after the win has no rewards to look at.
  return fromCampaign([
    withParts(steps[0], { excuteCheck: asks(G.Guide_Check_BattleLv, { battleLv: stage, jump2LastStep: true }) }),
    ...steps.slice(1),
  ]);
}

/** Without it no other task follows, and the town stays shut. Who has once skipped it reports at his next start. */
export function reportTeam(): void {
  if (User.Instance.getMainTaskId() === TEAM_TASK) User.Instance.downTask('setup_team', '11');
}

const prizeShows = () => rewardsShow() || !!director.scene.find(DRAWN_PLAYER)?.activeInHierarchy;

/** Until rewards have shown and gone. Where the server's answer has got lost, the guide goes on without them. */
const seeRewards = (name: string) => [
  doing('等待结果', (done, timers) => {
    timers.after(ANSWER_SECONDS, done);
    timers.when(prizeShows, done);
  }),
  doing(
    name,
    (done, timers) => (prizeShows() ? timers.when(rewardsShow, () => timers.when(() => !rewardsShow(), done)) : done()),
    unmasked,
  ),
];

const backToCampaign = () => [press('回到征程', G.Guide_UI_TopNav_Fuben, { id: 'leave' }), wait(0.3, inCampaign)];

/** The draw's own screen, up to the way back. `isDue` tells whether that draw is still to be made. */
const draw = (button: string, isDue: string) => [
  press('点击招募', G.Guide_UI_Mission_Drop),
  press('招募球员', button, on(Events.Event_Guide_Trigger_EnterDropView), {
    excuteCheck: asks(isDue, { jump2Step: 'leave' }),
  }),
  ...seeRewards('查看新球员'),
  closePopups(),
  press('返回', G.Guide_UI_DropView_btnBack, { id: 'leave' }),
  wait(0.3, inCampaign),
];

const noChest: GuideCheckRecord = asks(G.Guide_Check_KuaiDi, { jump2Step: 'leave' });

/** The shorter tutorial: a famous match, five scripted ones, and what a team needs between them. */
export const GuideDataType1 = {
  map: chain([
    () => ({
      steps: [
        step('传奇之战', G.Guide_Func_Create_First_Battle, {}, on(Events.Event_Guide_Trigger_EnterMain), {
          finishCondition: {},
        }),
        awaiting('开场漫画', G.Guide_Comic_Finish),
        explain('prologue.welcome', inCampaign),
      ],
    }),
    winStage(GuideBattle.partice, 'prologue.stage1'),
    winStage(GuideBattle.skill, 'prologue.stage2'),
    fromCampaign([explain('prologue.draw'), ...draw(G.Guide_UI_DropView_btnGet, G.Guide_Check_FreeDraw)]),
    fromCampaign([wait(0.3), pointAtStage(GuideBattle.upLevel, 'prologue.stage3'), playStage()]),
    fromCampaign([
      wait(0.5),
      explain('prologue.lost1'),
      explain('prologue.lost2'),
      ...trainBestPlayer(),
      step('战力提升', G.Guide_Func_BattleUp_Show, {}, until(G.MainView_Func_BattleUp_Show_Finish)),
      ...backToCampaign(),
    ]),
    winStage(GuideBattle.upLevel, 'prologue.rematch'),
    winStage(GuideBattle.countrySide, 'prologue.stage4'),
    fromCampaign([
      explain('prologue.parcels'),
      press('点击快递', G.Guide_UI_TopNav_Kuaidi),
      press('打开快递', G.Guide_UI_TopNav_Kuaidi_BtnOpen, on(Events.Event_Guide_Trigger_EnterChest), {
        excuteCheck: noChest,
      }),
      ...seeRewards('查看快递'),
      ...backToCampaign(),
    ]),
    fromCampaign([explain('prologue.train'), ...trainBestPlayer(), ...backToCampaign()]),
    winStage(GuideBattle.guestFight, 'prologue.stage5'),
    fromCampaign([
      explain('prologue.gift'),
      step('球探的礼物', G.Guide_Func_GetTenDrop, {}, { finishCondition: {} }),
      awaiting('领取礼物', G.Guide_GetReward_Finish),
    ]),
    fromCampaign([explain('prologue.tenDraw'), ...draw(G.Guide_UI_DropView_btnGet_ten, G.Guide_Check_TenDraw)]),
    fromCampaign([
      withParts(explain('story.name'), {
        excuteCheck: asks(G.Guide_Func_Action, { action: needsName, jump2Step: 'plan' }),
      }),
      step('取名', G.Guide_Func_Rename, {}, unmasked, { finishCondition: {} }),
      explain('prologue.plan', { id: 'plan' }),
      step('计划书', G.Guide_Func_Showjihuashu, {}, unmasked, until(G.Guide_Func_ShowFangChanJiHuaShu_Finish)),
      // Who skips it reports anew: nobody else does so later.
      doing(
        '组建球队',
        (_done, timers) => {
          const isPast = () => User.Instance.getMainTaskId() > TEAM_TASK;
          reportTeam();
          timers.when(isPast, () => finishGuideAction(G.MainView_DownTaskFinish));
        },
        until(G.MainView_DownTaskFinish),
      ),
    ]),
    fromCampaign([
      explain('prologue.goOn'),
      step('首充', G.Guide_Func_Open_FirstCharge, {}),
      doing('刷新征程', done => {
        gcore.uiMgr.clearPanelStack();
        void gcore.uiMgr.openUI(CHAPTER_SCREEN.ui, CHAPTER_SCREEN.moudle).then(done);
      }),
    ]),
  ]),
};
