import { GameConst as G } from '../../../model/const/GameConst';
import { ActivityId } from '../../../names/activities/ActivityId';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { CAN_LIST_PLAYER } from '../../../names/guide/tutorial';
import { execMask, masked, on, type StepPart, send, startMask } from '../../engine/stepParts';
import { DIALOG, EDITOR, HUB, LADDER, LEAGUE, LEAGUE_CLAIM, POPUP, WINDOW } from '../../paths';
import {
  afterRewards,
  afterThat,
  announce,
  backToTown,
  closeWindows,
  coachSays,
  dispatch,
  explain,
  firstOf,
  handsOn,
  inEditor,
  inHub,
  late,
  look,
  press,
  pressHub,
  step,
  urge,
  userSays,
} from '../steps';

const pressLeague = () => press('点击大师联赛', `${HUB}/page1/btnMatch`, inHub, masked);

const SALE = `${DIALOG}/prefab_marketSale/window`;
const LISTING_STEP = 'listing';
/** Who is on sale stands first, and a press would take him off the list. */
const unlessListed: StepPart = { excuteCheck: { action: CAN_LIST_PLAYER, arg: { jump2Step: LISTING_STEP } } };

export const BranchDSLS = {
  steps: [
    backToTown(send),
    step('打开联赛筹备', G.Guide_Func_OpenActivity, { id: ActivityId.LeagueOpen }),
    dispatch(
      '播放盖章动画',
      Events.Event_Guide_Activity_LeagueOpen,
      'PlayFinishAnim',
      0.55,
      on(Events.Event_Guide_Trigger_EnterLeagueOpen),
      send,
    ),
    press('点击领取', LEAGUE_CLAIM, startMask),
    handsOn(announce(FuncId.League, afterRewards, execMask)),
    pressHub(afterThat),
    pressLeague(),
    look('高亮顶栏', `${LEAGUE}/top`, on(Events.Event_Guide_Trigger_EnterLeague), masked),
    coachSays('text00038', 0, masked),
    look('高亮积分榜', `${LEAGUE}/middle/grid`, masked),
    coachSays('text00039', 0, masked),
    coachSays('text00040', 0, masked),
    coachSays('text00041', 0, masked),
    press('点击挂牌', `${LEAGUE}/bottom/btn_sale`, masked),
    coachSays('text00042', 0, on(Events.Event_Guide_Trigger_EnterDSLSSale), masked),
    press('点击第一名球员', firstOf(`${SALE}/table_view/view/content`), masked, unlessListed),
    look('高亮挂牌栏', late(0.5, `${SALE}/sell`), masked, { id: LISTING_STEP }),
    coachSays('text00043', 0, masked),
    press('点击关闭', `${SALE}/btn_close`, masked),
    coachSays('text00044', 0, masked),
    press('点击挑战', `${LEAGUE}/top/btn_challenge`, masked),
  ],
};

export const BranchZHSC = {
  steps: [
    coachSays('text00110', 0, afterRewards, send, execMask),
    press('点击转会市场', `${LEAGUE}/bottom/btn_market`, masked),
    coachSays('text00111', 0, on(Events.Event_Guide_Trigger_EnterMarketView), masked),
    press('点击第一名球员', `${WINDOW}/prefab_marketView/roleNode1`, masked),
    look(
      '高亮竞争球队',
      `${DIALOG}/prefab_marketSign/topContent`,
      on(Events.Event_Guide_Trigger_EnterMarketSign),
      masked,
    ),
    coachSays('text00112', 0, masked),
    coachSays('text00113', 0, masked),
    press('点击签约', `${DIALOG}/prefab_marketSign/btn_sign`, masked),
  ],
};

const ARENA = `${WINDOW}/prefab_arenaView/bg/sprite_ground_bg`;

export const BranchJingjichang = {
  steps: [
    handsOn(announce(FuncId.Arena, send, masked)),
    closeWindows(afterThat, masked),
    pressHub(send),
    press('点击竞技场', `${HUB}/page1/btnArena`, inHub, masked),
    look('高亮信息', `${ARENA}/common`, on(Events.Event_Guide_Trigger_EnterBisai), masked),
    userSays('text00053', 0, masked),
    userSays('text00054', 0, masked),
    press('点击挑战', `${ARENA}/content/prefab_competitorView/ItemList/view/content/competitor3/btn_league`, startMask),
    explain({ ui: `${EDITOR}/bot/menu/btn_propertyGroup`, head: 'user' }, 'text01847', -200, inEditor, execMask),
  ],
};

export const BranchCollect = {
  steps: [
    pressHub(),
    pressLeague(),
    press('点击藏品', `${LEAGUE}/bottom/btn_cangpin`, on(Events.Event_Guide_Trigger_EnterLeague), masked),
    look(
      '高亮加成',
      { ui: `${DIALOG}/prefab_cangPinDetail/window/prefab_fhlx/passive/attrs`, delay: 0.5, hideMask: true },
      on(Events.Event_Guide_Trigger_EnterCollectDetail),
      masked,
    ),
    coachSays('text00037', 0, masked),
  ],
};

export const BranchHot = {
  steps: [
    backToTown(send),
    coachSays('text00049', 0, masked),
    pressHub(send),
    press('点击热身赛', `${HUB}/page1/btnHot`, inHub, masked),
    coachSays('text00050', 0, on(Events.Event_Guide_Trigger_EnterHot), masked),
    coachSays('text00051', 0, masked),
    press('点击第一关', `${WINDOW}/prefab_hot/tableview/view/content/0/btn_fight`, masked),
  ],
};

export const BranchMatchRankEnd = {
  steps: [
    press('点击奖励', `${LADDER}/common/btnReward`, send, masked),
    coachSays('text00057', 0, on(Events.Event_Guide_Trigger_EnterMatchRankReward), masked),
    urge(`${DIALOG}/prefab_rewardView/window/btnGroup/lv`, 'text00058', 0, masked),
  ],
};

const MISSIONS = `${WINDOW}/prefab_teambattle/mission/prefab_teambattle_mission`;
const PAIR = `${POPUP}/prefab_teambattle_team/window`;

export const BranchTeambattle = {
  steps: [
    backToTown(send),
    announce(FuncId.TeamBattle, masked),
    pressHub(),
    press('点击组队赛', `${HUB}/page2/btnTeam`, inHub, masked),
    explain(`${MISSIONS}/formations`, 'text00082', -150, on(Events.Event_Guide_Trigger_EnterTeamBattle), masked),
    explain(`${MISSIONS}/infos`, 'text00083', 200, masked),
    explain(`${MISSIONS}/infos`, 'text00084', 200, masked),
    press('点击第一关', `${MISSIONS}/missions/tableview/view/content/0`, masked),
    coachSays('text00085', 0, on(Events.Event_Guide_Trigger_EnterTeamBattleRoom), masked),
    coachSays('text00086', 0, masked),
    press('点击创建', `${POPUP}/prefab_teambattle_join/window/btn_create`, masked),
    press(
      '点击确认',
      `${POPUP}/prefab_teambattle_create/window/btn_create`,
      on(Events.Event_Guide_Trigger_EnterTeamBattleCreate),
      masked,
    ),
    explain(PAIR, 'text00087', -400, on(Events.Event_Guide_Trigger_EnterTeamBattleTeam), masked),
    explain(`${PAIR}/btn_share`, 'text00088', 0, masked),
  ],
};
