import type { FunctionRecord } from '../../src/model/records/FunctionRecord';
import { FuncId } from '../../src/names/FuncId';
import { demand } from '../net/Refusal';
import { mainTaskId } from './mainTask';
import { defineSlice, type Owner } from './Owner';
import { playerOf } from './player';
import { standingOf } from './progress/standing';

/** What must be reached: a team level, or the end of a main task. Neither: open from the start. */
interface Condition {
  level?: number;
  task?: number;
  /** A promotion to this tier of the league opens it sooner. */
  orTier?: number;
  /** What opens it sooner, in the words of its hint. */
  sooner?: string;
  /** The function through which a player gets there, and with which it opens. */
  within?: FuncId;
}

const FROM_START: Condition = {};
const AFTER_TUTORIAL: Condition = { task: 4002 };
/** Offers that open by themselves wait until the guides have led through the third stage. */
const AFTER_GUIDED_STAGES: Condition = { task: 4004 };
const atLevel = (level: number): Condition => ({ level });

/** Its guide begins at the first promotion. */
const WITH_UNION: Condition = { level: 18, orTier: 2, sooner: '联赛晋级' };
/** Whoever is through with the preparations is given it, and their guide leads there. */
const AFTER_PREPARATIONS: Condition = { level: 9, sooner: '完成联赛筹备' };
/** The league's guide leads to the sale, which nobody should have used before. */
const WITH_LEAGUE: Condition = { ...AFTER_PREPARATIONS, within: FuncId.League };

// A client starts the guide of the first function that it is told of, so of those that open together, one with a guide stands
// first; and none of the functions that a guide leads through opens later than the guide's own.
const table: [FuncId, string, Condition][] = [
  [FuncId.Member, '球员', FROM_START],
  [FuncId.Team, '球队', FROM_START],
  [FuncId.Email, '邮件', FROM_START],
  [FuncId.Struct, '建筑', FROM_START],
  [FuncId.Question, '问卷', AFTER_TUTORIAL],
  [FuncId.EmbattleUpgrade, '阵容升级', FROM_START],
  [FuncId.Drop, '球员招募', { task: 2002 }],
  [FuncId.Bag, '背包', { task: 2004 }],
  [FuncId.Formation, '阵型', { task: 3001 }],
  [FuncId.Delivery, '快递', { task: 3001 }],
  [FuncId.Fuben, '征程', { task: 4001 }],
  [FuncId.BattleTimeScale, '比赛加速', AFTER_TUTORIAL],
  [FuncId.Activity, '活动', AFTER_TUTORIAL],
  [FuncId.Activity_FirstCharge, '首充', AFTER_GUIDED_STAGES],
  [FuncId.Activity_Sign, '签到', AFTER_GUIDED_STAGES],
  [FuncId.SevenRush, '七日冲刺', AFTER_GUIDED_STAGES],
  // Only the shorter tutorial asks for it: the guide to the sign-in leads its player there.
  [FuncId.City, '社区', AFTER_GUIDED_STAGES],
  [FuncId.Activity_PayCard, '月卡', AFTER_TUTORIAL],
  [FuncId.Pay, '充值', AFTER_TUTORIAL],
  [FuncId.PayPoint, '点券', AFTER_TUTORIAL],
  [FuncId.Vip, '贵宾', AFTER_TUTORIAL],
  [FuncId.Advert, '观影奖励', AFTER_TUTORIAL],
  [FuncId.TiLi, '体力', AFTER_TUTORIAL],
  [FuncId.Socail, '社交', atLevel(4)],
  [FuncId.DailyTask, '每日任务', atLevel(4)],
  [FuncId.Achievement, '成就', atLevel(5)],
  [FuncId.DailyShop, '每日商店', atLevel(5)],
  [FuncId.ArmyRushAttack, '征程扫荡', atLevel(5)],
  [FuncId.MissionStar, '征程星级', { task: 4001 }],
  [FuncId.AutoUp, '一键升级', atLevel(5)],
  [FuncId.Rank, '排行榜', atLevel(6)],
  [FuncId.League, '联赛', AFTER_PREPARATIONS],
  [FuncId.Activity_LeagueRush, '联赛冲刺', atLevel(6)],
  [FuncId.Activity_Supply, '补给', atLevel(6)],
  [FuncId.Activity_DailyGift, '每日礼包', atLevel(6)],
  [FuncId.ShopPack, '礼包商店', atLevel(6)],
  [FuncId.BattleJump, '跳过比赛', atLevel(7)],
  [FuncId.BattleJumpShow, '跳过按钮', atLevel(7)],
  [FuncId.BattleAuto, '自动比赛', atLevel(7)],
  [FuncId.Appoint, '委任', atLevel(7)],
  [FuncId.Arena, '竞技场', atLevel(8)],
  [FuncId.BattleArenaJump, '跳过竞技场比赛', atLevel(8)],
  [FuncId.BattleMiddleRest, '中场休息', atLevel(8)],
  [FuncId.Market, '转会市场', WITH_LEAGUE],
  [FuncId.FormationGroup, '阵型训练', atLevel(10)],
  [FuncId.ArmyTenRushAttack, '十连扫荡', atLevel(10)],
  [FuncId.MissionRepairStar, '补星', atLevel(10)],
  [FuncId.Activity_Collection, '收集活动', atLevel(10)],
  [FuncId.WarOrder, '战令', atLevel(10)],
  [FuncId.Activity_RushMatch, '冲刺赛', atLevel(11)],
  [FuncId.Jiaoyi, '交易', WITH_LEAGUE],
  [FuncId.NumberSkill, '号码技能', atLevel(12)],
  [FuncId.Buff, '增益', atLevel(12)],
  [FuncId.Cook, '餐厅', atLevel(13)],
  [FuncId.RunFast, '跑腿', atLevel(13)],
  [FuncId.Equip, '装备', atLevel(15)],
  [FuncId.EquipDrop, '装备抽取', atLevel(15)],
  [FuncId.EquipForge, '装备锻造', atLevel(16)],
  [FuncId.EquipGo, '装备前往', atLevel(15)],
  [FuncId.WeekChallenge, '周挑战', atLevel(15)],
  [FuncId.ChallengePass, '挑战通行证', atLevel(16)],
  [FuncId.TimedChallenge, '限时挑战', atLevel(17)],
  [FuncId.ReBuild, '重建', atLevel(17)],
  [FuncId.Union, '足球协会', WITH_UNION],
  [FuncId.UnionNormalShop, '足协商店', atLevel(18)],
  [FuncId.UnionDiamShop, '足协钻石商店', atLevel(18)],
  [FuncId.UnionTeamShop, '俱乐部商店', atLevel(18)],
  [FuncId.UnionDonate, '足协捐献', atLevel(18)],
  [FuncId.MatchRank, '排位赛', atLevel(19)],
  [FuncId.RankPass, '排位通行证', atLevel(19)],
  [FuncId.UnionTeam, '俱乐部', atLevel(20)],
  [FuncId.UnionRent, '俱乐部租借', atLevel(20)],
  [FuncId.CoachGroup, '教练组', atLevel(21)],
  [FuncId.CoachMiji, '教练秘籍', atLevel(22)],
  [FuncId.huache, '花车', WITH_UNION],
  [FuncId.ChangeCloth, '换装', atLevel(22)],
  [FuncId.Skin, '皮肤', atLevel(22)],
  [FuncId.Pitch, '球场', atLevel(22)],
  [FuncId.Moren, '魔人', atLevel(23)],
  [FuncId.Coffee, '咖啡屋', atLevel(24)],
  [FuncId.TeamBattle, '组队赛', atLevel(25)],
  [FuncId.Guess, '竞猜', atLevel(25)],
  [FuncId.Laolunsi, '舞台秀', atLevel(26)],
  // After the show itself: in its guide, the first flower is the player's own.
  [FuncId.LaolunsiAutoFlower, '自动送花', atLevel(28)],
  [FuncId.Hot, '人气赛', atLevel(27)],
  [FuncId.MemberGroup, '球员组合', atLevel(28)],
  [FuncId.Title, '称号', atLevel(28)],
  [FuncId.Collect, '收藏', atLevel(30)],
  [FuncId.kfMatch, '跨服联赛', atLevel(30)],
  [FuncId.KfShop, '跨服商店', atLevel(30)],
  [FuncId.LeiChong, '累计充值', atLevel(30)],
  [FuncId.WeekCard, '周卡', atLevel(30)],
  [FuncId.GoldShop, '金砖商店', atLevel(30)],
  [FuncId.SPCup, '跨服杯赛', atLevel(32)],
  [FuncId.WorldCup, '世界大赛', atLevel(32)],
  [FuncId.BXFun, '趣味活动', atLevel(32)],
  [FuncId.Duifu, '队服', atLevel(32)],
  [FuncId.SkillVideo, '技能录像', atLevel(34)],
  [FuncId.MingRenTang, '名人堂', atLevel(35)],
  [FuncId.ChuanQiQiuYi, '传奇球衣', atLevel(36)],
  [FuncId.Pipei, '巅峰天梯', atLevel(38)],
];

function intro({ level, task, sooner }: Condition): string {
  if (sooner) return `${sooner}或球队${level}级开启`;
  if (level !== undefined) return `球队等级达到${level}级开启`;
  return task === undefined ? '' : '完成主线任务后开启';
}

const ALL = 0;
const granted = defineSlice('grantedFunctions', () => ({ ids: [] as number[] }));

/** Opens a function before its time, for good; 0 opens all. */
export function openFunction(owner: Owner, id: number): void {
  if (!granted(owner).ids.includes(id)) granted(owner).ids.push(id);
}

const conditions = new Map(table.map(([id, , condition]) => [id, condition]));

/** The team level that opens a function, whatever else may do so sooner. */
export const levelOpening = (id: FuncId): number => conditions.get(id)?.level ?? 1;

export function isFunctionOpen(owner: Owner, id: FuncId): boolean {
  const condition = conditions.get(id);
  if (!condition) return false;
  const { level = 0, task = 0, orTier, within } = condition;
  if (within && isFunctionOpen(owner, within)) return true;
  if (orTier && standingOf(owner).leagueLv >= orTier) return true;
  const { ids } = granted(owner);
  return (playerOf(owner).playerLv >= level && mainTaskId(owner) > task) || ids.includes(id) || ids.includes(ALL);
}

/** Every function with what opens it, as the player stands now. */
export const functionsOf = (owner: Owner): FunctionRecord[] =>
  table.map(([id, name, condition]) => ({
    id,
    name,
    isOpen: isFunctionOpen(owner, id),
    openIntro: intro(condition),
    openIntro2: '',
  }));

export function demandOpen(owner: Owner, id: FuncId): void {
  demand(isFunctionOpen(owner, id), '该功能尚未开放');
}
