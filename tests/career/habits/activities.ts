/*
 * Asks the server for its activity windows, and for those with a red dot that are not finished
 * runs the visit which a table assigns to the window's id. A visit is a function of manager and
 * activity id: simple ones are made by claims and keepsClaiming, joined by both, and windows with
 * rules of their own have one written out. The passes stand in a second table that joins the first
 * on some days only. A window found in neither table is left alone, dot or not.
 */
import type { PackRecord } from '../../../src/model/records/money/PackRecord';
import type { TaskRecord } from '../../../src/model/records/TaskRecord';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { PassTab } from '../../../src/names/activities/activity';
import { ShooterKind } from '../../../src/names/activities/penalty';
import { SPOT_TASKS } from '../../../src/names/activities/summer';
import { SupplyClaim } from '../../../src/names/activities/supply';
import { AdType } from '../../../src/names/hosts/AdType';
import { DrawType } from '../../../src/names/squad/draws';
import type { ActivityInfos } from '../../../src/net/Replies';
import type { Manager } from '../Manager';
import { doneIds } from './claims';

type Visit = (manager: Manager, activityId: ActivityId) => void;

/**
 * The caller names the shape of the reply, and the cast is not checked against the activity id, so
 * a wrong type argument compiles.
 */
const infoOf = <Info>(manager: Manager, activityId: ActivityId) =>
  manager.ask('activity@getInfo', { activityId }) as Info;

/** Taps the claim buttons that send these parameters, each once. */
const claims =
  (...params: (string | number)[]): Visit =>
  (manager, activityId) => {
    // Parameters go out in the order given. The results are not looked at, so a claim that yields
    // nothing doesn't keep the next ones from being tried.
    for (const param of params) manager.attempt('activity@getReward', { activityId, param });
  };

/** Taps one button for as long as it gives something. */
const keepsClaiming =
  (param: string | number): Visit =>
  (manager, activityId) =>
    manager.repeat('activity@getReward', { activityId, param });

/** Takes the free packs of its window, and claims its tasks one by one. */
const tasksAndPacks: Visit = (manager, activityId) => {
  // Some windows send their tasks as taskList and others as taskInfo, and either may lack packs,
  // so all three are optional here.
  const info = infoOf<{ taskList?: TaskRecord[]; taskInfo?: TaskRecord[]; packList?: PackRecord[] }>(
    manager,
    activityId,
  );
  // An absent taskList falls through to taskInfo, but an empty one does not, since ?? passes over
  // null and undefined alone.
  claims(...doneIds(info.taskList ?? info.taskInfo ?? []))(manager, activityId);
  // A pack must cost nothing, be unbought and have no advert type: one with cost 0 and buyTimes 1
  // has been taken already.
  for (const { id, cost, buyTimes, advertType } of info.packList ?? [])
    if (cost === 0 && buyTimes === 0 && !advertType) manager.attempt('activity@buyDiamGift', { activityId, id });
};

/**
 * Takes any number of visits, not just two, and is itself a Visit, so it can stand in the tables
 * or be nested.
 */
const both =
  (...visits: Visit[]): Visit =>
  (manager, activityId) => {
    for (const visit of visits) visit(manager, activityId);
  };

const talkToCoach: Visit = (manager, activityId) => {
  manager.attempt('activity@draw', { activityId, times: 1 });
  manager.repeat('activity@draw', { activityId, times: 10 });
};

const wishForCoaches: Visit = (manager, activityId) => {
  const { coachList, seniorCoachList } = infoOf<ActivityInfos[ActivityId.WuYiCoach]>(manager, activityId);
  // The position in this pair is the coachId that is sent: 0 for the first two of coachList, 1 for
  // the first of seniorCoachList. If one of a list is not yet chosen, the ids of all its picks go
  // out together, joined by commas. A missing or empty list sends nothing.
  for (const [coachId, list] of [coachList?.slice(0, 2), seniorCoachList?.slice(0, 1)].entries())
    if (list?.some(({ choose }) => !choose))
      manager.ask('activity@chooseCoach', {
        activityId,
        coachId,
        param: list.map(({ reward }) => reward[0].id).join(),
      });
};

const kickPenalties: Visit = (manager, activityId) => {
  const { memberList, reward } = infoOf<ActivityInfos[ActivityId.DianQiu]>(manager, activityId);
  // The first member in penalty state 1 who is of the role kind, or undefined if there is none.
  const [shooter] = memberList.flatMap(one =>
    one.penaltyState === 1 && one.penaltyMemberType === ShooterKind.role ? [one] : [],
  );
  // A shooter is named only while no reward is set. The advert and the claims below follow in
  // either case.
  if (!reward && shooter)
    manager.ask('activity@chooseCoach', { activityId, coachId: shooter.memberId, param: ShooterKind.role });
  manager.watch(AdType.Activity_DianQiu);
  keepsClaiming(0)(manager, activityId);
};

const spotDifferences: Visit = (manager, activityId) => {
  const { passed, max } = infoOf<ActivityInfos[ActivityId.DLS_ZhaoCha]>(manager, activityId);
  // With passed 2 and max 5 this claims 3, 4 and 5, then SPOT_TASKS. When passed equals max the
  // array is empty and SPOT_TASKS alone is claimed.
  claims(...Array.from({ length: max - passed }, (_, n) => passed + 1 + n), SPOT_TASKS)(manager, activityId);
};

const Id = ActivityId;

/** What he does in the windows that he has come to know. */
const VISITS: [Visit, ...ActivityId[]][] = [
  [claims(0), Id.Sign, Id.LeagueOpen, Id.DailyGift, Id.EquipSupply, Id.CNYSign, Id.weekcard, Id.timedChallenge],
  [claims(0), Id.QiuDuiChongXin, Id.CoachTanPanLeader, Id.yuandan_login, Id.WomenLogin],
  [claims(0, -1), Id.BuildTeam],
  [claims(1, 0), Id.SevenRush, Id.BaQiangRongYao],
  [claims(1, 2, 3), Id.Collection, Id.jinzhuanjijin, Id.CNYbaiNian],
  [claims('0_1', '0_2'), Id.Moren],
  [claims(DrawType.ten), Id.BazhuDrop],
  [tasksAndPacks, Id.LeagueRush, Id.LeagueRush2, Id.RushMatch, Id.CNYshop, Id.MingRenTang_zhuli],
  [both(tasksAndPacks, talkToCoach), Id.Coach, Id.Coach2, Id.Coach3],
  [both(tasksAndPacks, keepsClaiming(1)), Id.CNYbianPao],
  [claims(1, 2), Id.WuYi, Id.Yuanxiao],
  [both(wishForCoaches, keepsClaiming(10)), Id.WuYiCoach, Id.YuanxiaoDrop],
  [kickPenalties, Id.DianQiu],
  [spotDifferences, Id.DLS_ZhaoCha],
];

/**
 * Parameters are claimed from left to right, so the progress reward comes after the task rewards
 * where a row has both.
 */
const PASSES: typeof VISITS = [
  [claims(PassTab.progressReward), Id.TiliPass, Id.RankPass, Id.RankPassMix],
  [claims(PassTab.taskReward, PassTab.progressReward), Id.WarOrder, Id.ChallengePass, Id.ZiYuanPass, Id.WorldCupOrder],
  [claims(PassTab.taskRewardDay, PassTab.taskReward, PassTab.progressReward), Id.DLS_Pass],
];

/** What passes have waiting is not lost, so he looks at them only every so many days. */
const PASSES_EVERY = 3;

/** Follows the red dots. */
export function visitActivities(manager: Manager, day: number): void {
  // Turns the rows round into a map from id to visit. Days 0, 3 and 6 include the passes, while on
  // day 4 a pass with a red dot finds no entry. An id listed twice would keep its last visit.
  const due = new Map(
    [...VISITS, ...(day % PASSES_EVERY === 0 ? PASSES : [])].flatMap(([visit, ...ids]) => ids.map(id => [id, visit])),
  );
  // The list is read once, so a dot that lights up during these visits waits for the next call.
  for (const { id, hasTip, isFinish } of manager.ask('activity@getList').activities)
    if (hasTip && !isFinish) due.get(id)?.(manager, id);
}

/** Of the morning, or of the afternoon. */
export const takeSupply = (slot: 0 | 1) => (manager: Manager) =>
  claims(`${SupplyClaim.inTime}_${slot}`)(manager, Id.Supply);
