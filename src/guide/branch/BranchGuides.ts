import type { GuideTriggerRecord } from '../../common/guide/records';
import { GameConst as G } from '../../model/const/GameConst';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import type { BranchTable } from './steps';
import * as appointments from './tables/appointments';
import * as campaign from './tables/campaign';
import * as collections from './tables/collections';
import * as competitions from './tables/competitions';
import * as firstBuildings from './tables/firstBuildings';
import * as gifts from './tables/gifts';
import * as growth from './tables/growth';
import * as lineups from './tables/lineups';
import * as society from './tables/society';
import * as townScenes from './tables/townScenes';

/** A guide, what starts it, and how it stands to the others. */
export interface BranchGuideRow extends BranchTable {
  id: string;
  name: string;
  trigger1: GuideTriggerRecord;
  /** Only for players of this tutorial. */
  guideType?: number;
  /** No other guide starts between this one and that. */
  next?: string;
  /** Guides with a weight that are triggered together start in its order. */
  weight?: number;
  /** It holds the queue of popups from its start; it releases it at its end. */
  popDisable?: boolean;
  endPopEnable?: boolean;
}

const quiet = { popDisable: true, endPopEnable: true };
const at = (event: string, condition?: unknown): GuideTriggerRecord => ({ event, condition });
const opens = (id: FuncId) => at(Events.Event_Guide_Trigger_OpenFunc, id);

function row(
  id: string,
  name: string,
  trigger1: GuideTriggerRecord,
  { steps }: BranchTable,
  more?: Partial<BranchGuideRow>,
): BranchGuideRow {
  return { id, name, trigger1, steps, ...more };
}

/** All guides, in the order in which they are matched. */
export const BranchGuides = {
  map: [
    row(
      G.guide_branch_upgradeRole_line3,
      '升级前腰',
      at(Events.Event_Guide_Trigger_EnterRole, 4007),
      growth.BranchUpgradeRoleLine3,
    ),
    row(
      G.guide_branch_upgradeRole_line2,
      '升级后腰',
      at(Events.Event_Guide_Trigger_EnterRole, 4010),
      growth.BranchUpgradeRoleLine2,
    ),
    row(
      G.guide_branch_upgradeRole_line1,
      '升级后卫',
      at(Events.Event_Guide_Trigger_EnterRole, 4014),
      growth.BranchUpgradeRoleLine1,
    ),
    row(G.guide_branch_weiren, '首次委任', at(Events.Event_Guide_Trigger_UpdateTask, 4020), appointments.BranchWeiren),
    row(
      G.guide_branch_jingjichang,
      '竞技场开放',
      at(Events.Event_Guide_Trigger_FubenOpenFunc_Arena),
      competitions.BranchJingjichang,
    ),
    row(G.guide_branch_zhenxing, '阵型开放', opens(FuncId.FormationGroup), lineups.BranchZhenxing),
    row(G.guide_branch_zhuangbei, '装备', opens(FuncId.Equip), collections.BranchZhuangbei),
    row(G.guide_branch_mingrentang, '名人堂', opens(FuncId.MingRenTang), collections.BranchMingrentang),
    row(
      G.guide_branch_dashiliansai,
      '大师联赛',
      at(Events.Event_Guide_Trigger_FubenOpenFunc_DSLS),
      competitions.BranchDSLS,
    ),
    row(
      G.guide_branch_zhuanhuishichang,
      '转会市场',
      at(Events.Event_Guide_Trigger_LeagueBattle_End),
      competitions.BranchZHSC,
    ),
    row(
      G.guide_branch_huanzhen,
      '3-5换阵',
      at(Events.Event_Guide_Trigger_EnterEmbattle, '305'),
      lineups.BranchHuanzhen,
    ),
    row(G.guide_branch_shibai, '首次训练失败', at(Events.Event_Guide_Trigger_BattleLose), campaign.BranchShibai),
    row(
      G.guide_branch_kantai,
      '建造第一看台',
      at(Events.Event_Guide_Trigger_UpdateTask, 4007),
      firstBuildings.BranchKantai,
      { guideType: 0 },
    ),
    row(
      G.guide_branch_missionStar5,
      '训练总星数达到5',
      at(Events.Event_Guide_Trigger_FubenStar, 5),
      campaign.BranchMissionStar5,
    ),
    row(
      G.guide_branch_missionStar10,
      '训练总星数达到10',
      at(Events.Event_Guide_Trigger_FubenStar, 10),
      campaign.BranchMissionStar10,
    ),
    row(
      G.guide_branch_missionStar15,
      '训练总星数达到15',
      at(Events.Event_Guide_Trigger_FubenStar, 15),
      campaign.BranchMissionStar15,
    ),
    row(
      G.guide_branch_missionStar20,
      '训练总星数达到20',
      at(Events.Event_Guide_Trigger_FubenStar, 20),
      campaign.BranchMissionStar20,
    ),
    row(G.guide_branch_sign, '七日登录', at(Events.Event_Guide_Trigger_EnterSign), gifts.BranchSign, { guideType: 0 }),
    row(G.guide_branch_sign, '七日登录', at(Events.Event_Guide_Trigger_EnterSign), gifts.BranchSignType1, {
      guideType: 1,
    }),
    row(G.guide_branch_exp, '经验', at(Events.Event_Guide_Trigger_ExpDontEnough), growth.BranchExpDontEnough),
    row(G.guide_branch_swap, '扫荡', at(Events.Event_Guide_Trigger_Swap), growth.BranchSwap),
    row(G.guide_branch_vip, 'vip领奖', at(Events.Event_Guide_Trigger_Vip), gifts.BranchVip, { guideType: 0 }),
    row(G.guide_branch_vip2, 'vip领奖2', at(Events.Event_Guide_Trigger_Vip2), gifts.BranchVip2),
    row(G.guide_branch_union_step1, '足协晋级结束对话', opens(FuncId.Union), society.BranchUnionStep1, {
      popDisable: true,
      weight: 100,
      next: G.guide_branch_union_step2,
    }),
    row(G.guide_branch_union_step2, '进入足协', at(Events.Event_Guide_Trigger_EnterUnion), society.BranchUnionStep2, {
      popDisable: true,
      next: G.guide_branch_union_step3,
    }),
    row(
      G.guide_branch_union_step3,
      '足协花车',
      at(Events.Event_Guide_Trigger_UnionHuache),
      society.BranchUnionStep3,
      quiet,
    ),
    row(G.guide_branch_coffee_step1, '足协进入咖啡', opens(FuncId.Coffee), society.BranchCoffeeStep1, {
      popDisable: true,
      weight: 104,
      next: G.guide_branch_coffee_step2,
    }),
    row(
      G.guide_branch_coffee_step2,
      '咖啡场景',
      at(Events.Event_Guide_Trigger_EnterCoffee),
      society.BranchCoffeeStep2,
      quiet,
    ),
    row(G.guide_branch_TeamBattle, '组队赛', opens(FuncId.TeamBattle), competitions.BranchTeambattle, {
      ...quiet,
      weight: 106,
    }),
    row(G.guide_branch_unionTeam, '联队功能开放', opens(FuncId.UnionTeam), society.BranchUnionTeam, {
      ...quiet,
      weight: 101,
    }),
    row(
      G.guide_branch_unionTeam_enter,
      '加入联队',
      at(Events.Event_Guide_Trigger_EnterTeam),
      society.BranchUnionTeamEnter,
      quiet,
    ),
    row(G.guide_branch_battle_half, '战斗中场', at(Events.Event_Guide_Trigger_BattleHalf), lineups.BranchBattleHalf),
    row(G.guide_branch_coach, '教练', opens(FuncId.CoachGroup), lineups.BranchCoach, { weight: 103 }),
    row(
      G.guide_branch_matchRank_end,
      '足协排位赛结束',
      at(Events.Event_Guide_Trigger_matchRank_end),
      competitions.BranchMatchRankEnd,
    ),
    row(G.guide_branch_lls_step1, '舞台秀足协', opens(FuncId.Laolunsi), society.BranchLLSStep1, {
      ...quiet,
      weight: 105,
      next: G.guide_branch_lls_step2,
    }),
    row(G.guide_branch_lls_step2, '舞台秀', at(Events.Event_Guide_Trigger_EnterLLS), society.BranchLLSStep2, quiet),
    row(G.guide_branch_hot, '热身赛', opens(FuncId.Hot), competitions.BranchHot, { ...quiet, weight: 107 }),
    row(G.guide_branch_Collect, '藏品功能开放', opens(FuncId.Collect), competitions.BranchCollect, quiet),
    row(G.guide_branch_FHLX, '一元活动', at(Events.Event_Guide_Trigger_FHLX_trigger), townScenes.BranchFHLX, quiet),
    row(
      G.guide_branch_gotoBrazil,
      '前往巴西',
      at(Events.Event_Guide_Trigger_GotoBrazil_trigger),
      townScenes.BranchGotoBrazil,
      quiet,
    ),
    row(
      G.guide_branch_gotoBrazil_ship,
      '前往巴西游船',
      at(Events.Event_Guide_Trigger_GotoBrazilShip_trigger),
      townScenes.BranchGotoBrazilShip,
      quiet,
    ),
    row(
      G.guide_branch_gotoBrazil_chinatown,
      '介绍唐人街',
      at(Events.Event_Guide_Trigger_FinishTask, 60010),
      townScenes.BranchChinatown,
    ),
    row(
      G.guide_branch_barbecueFinish,
      '建造烧烤结束',
      at(Events.Event_Guide_Trigger_FinishTask, 60020),
      townScenes.BranchBarbecueFinish,
    ),
    row(
      G.guide_branch_lvUpPlayer,
      '球员等级上限提升',
      at(Events.Event_Guide_Trigger_FinishTask, 60030),
      growth.BranchLvUpPlayer,
    ),
    row(G.guide_branch_skillVideo, '球技交流开放', opens(FuncId.SkillVideo), collections.BranchSkillVideo),
    row(
      G.guide_branch_playerState,
      '球员状态',
      at(Events.Event_Guide_Trigger_PlayerState_trigger),
      lineups.BranchPlayerState,
    ),
    row(
      G.guide_branch_coachAddSelect,
      '教练添加选择',
      at(Events.Event_Guide_Trigger_CoachAddSelect_trigger),
      lineups.BranchCoachAddSelect,
    ),
    row(
      G.guide_branch_brazilTraining,
      '巴西训练',
      at(Events.Event_Guide_Trigger_BrazilTraining_trigger),
      townScenes.BranchBrazilTraining,
    ),
    row(
      G.guide_branch_seasonEndShopTip,
      'S1赛季结束商店提示',
      at(Events.Event_Guide_Trigger_SeasonEndShopTip_trigger),
      gifts.BranchSeasonEndShopTip,
    ),
    row(G.guide_branch_xianshi, '限时挑战', opens(FuncId.TimedChallenge), townScenes.BranchXianshi),
    row(
      G.guide_branch_chuanqiqiuyi,
      '传奇球衣',
      at(Events.Event_Guide_Trigger_EnterChuanQiCloth),
      collections.BranchChuanQiQiuYi,
    ),
    row(
      G.guide_branch_chuanqiqiuyijiamian,
      '传奇球衣加冕',
      at(Events.Event_Guide_Trigger_ChuanQiQiuYi),
      collections.BranchChuanQiQiuYi2,
    ),
    row(
      G.guide_branch_guidetype1_kantai,
      '引导类型1建造看台',
      at(Events.Event_Guide_Trigger_BackMain),
      firstBuildings.BranchKantaiGuidetype1,
      { guideType: 1, weight: 110 },
    ),
    row(
      G.guide_branch_guidetype1_vip,
      '引导类型1VIP',
      at(Events.Event_Guide_Trigger_BackMain),
      gifts.BranchVipGuidetype1,
      { guideType: 1, weight: 111 },
    ),
    row(
      G.guide_branch_guidetype1_hefan,
      '引导类型1领取盒饭',
      at(Events.Event_Guide_Trigger_BackMain),
      firstBuildings.BranchHefanGuidetype1,
      { guideType: 1, weight: 112 },
    ),
    row(
      G.guide_branch_guidetype1_buycar,
      '引导类型1购买黄鱼车',
      at(Events.Event_Guide_Trigger_BackMain),
      firstBuildings.BranchBuyCarGuidetype1,
      { guideType: 1, weight: 113 },
    ),
  ],
};
