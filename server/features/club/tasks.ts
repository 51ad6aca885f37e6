/*
 * Offers a daily list of personal tasks and one of tasks for the whole club. Personal goals read
 * the player's own counters, while the club's goals add up the deeds of all members, bots
 * included. Finishing a task of either list pays the player its rewards and adds the same activity
 * to him and to his club, which can lift the club's level.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import type { TaskRecord } from '../../../src/model/records/TaskRecord';
import { ClubEvent, ClubTaskType } from '../../../src/names/society/club';
import { BAD_ARGUMENT } from '../../net/Arguments';
import { refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { Account } from '../../world/Account';
import { between, seeded } from '../../world/chance';
import { dayNumber, dayStart } from '../../world/days';
import type { Owner } from '../../world/Owner';
import { counted, type Deed } from '../../world/progress/counters';
import { claimGoal, type Goal, type GoalList, hasClaimable, listGoals } from '../../world/progress/goals';
import { showReward } from '../../world/rewards';
import type { Club } from '../../world/society/Club';
import { logEvent } from '../../world/society/clubLife';
import { clubOf, membershipIn } from '../../world/society/clubs';
import { HOUR } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import type { World } from '../../world/World';
import { ownClub } from './membership';

/**
 * Adds a deed to the type that the counters declare; renting a club player counts it, and task 102
 * reads it.
 */
declare module '../../world/progress/counters' {
  interface Deeds {
    playerRented: true;
  }
}

/** What each task adds to the club's activity and to the member's points. */
const ACTIVITY = 50;
const MOST_LEVELS = 9;
/**
 * Total activity at which a club leaves level lv: 1,000 for level 1, 3,000 for level 2 and 36,000
 * for level 8.
 */
const activityFor = (lv: number) => 500 * lv * (lv + 1);

/** What all members have done today. A bot does up to `aBot`, little by little through the day. */
const together = (deed: Deed, aBot: number) => (owner: Owner) => {
  const { world } = owner;
  const now = world.clock.now();
  const club = owner instanceof Account ? clubOf(world, owner.playerId) : undefined;
  const shares = (club?.members ?? []).map(({ playerId }) => {
    const account = world.account(playerId);
    if (account) return counted(account, deed, dayNumber(now));
    // The seed fixes a bot's amount for the day, so repeated calls agree and its share grows only
    // with the time. An amount of 8 counts as 4 at noon.
    return (between(seeded(`${playerId} ${deed} ${dayNumber(now)}`), 0, aBot) * (now - dayStart(now))) / (24 * HOUR);
  });
  // Rounds down the sum and not each share, so that two bots at 0.5 make 1.
  return Math.floor(shares.reduce((sum, share) => sum + share, 0));
};

const task = (id: number, intro: string, progress: Goal['progress'], target: number, gotoStr = ''): Goal => ({
  ...{ id, intro, progress, target, gotoStr },
  reward: [
    itemReward('icon_union', id > 300 ? 150 : 80),
    id > 300 ? itemReward('icon_diam', 20) : itemReward('icon_money', 20_000),
  ],
});

/**
 * Ids must differ across both lists, as doneTask finds the list by the id alone. Those above 300
 * get the higher rewards in task.
 */
const lists: Record<ClubTaskType, GoalList> = {
  [ClubTaskType.personal]: {
    key: 'clubPersonal',
    period: 'day',
    goals: [
      task(101, '今日登录游戏', 'login', 1),
      task(102, '租借1名球员', 'playerRented', 1, 'UnionMember'),
      task(103, '进行2场联赛', 'leaguePlayed', 2, 'Match'),
      task(104, '招募3次球员', 'playerDrawn', 3, 'Drop'),
    ],
  },
  [ClubTaskType.club]: {
    key: 'clubTogether',
    period: 'day',
    goals: [
      task(301, '全体成员共进行30场联赛', together('leaguePlayed', 10), 30, 'Match'),
      task(302, '全体成员共打进80球', together('goalScored', 24), 80),
      task(303, '全体成员共招募40次球员', together('playerDrawn', 8), 40, 'Drop'),
    ],
  },
};

/** Clients read a task's activity from its third reward. */
function withActivity(account: Account, task: TaskRecord): TaskRecord {
  const activity = { ...showReward(account, itemReward('icon_union', ACTIVITY)), name: '活跃度' };
  return { ...task, reward: [...task.reward, activity] };
}

function gainActivity(world: World, club: Club, playerId: string): void {
  membershipIn(club, playerId)!.clubPoint += ACTIVITY;
  club.activePoint += ACTIVITY;
  // One step is enough, as 50 points cannot cross two thresholds that lie at least 2,000 apart.
  // Activity is a running total and is not spent on a level.
  if (club.lv < MOST_LEVELS && club.activePoint >= activityFor(club.lv))
    logEvent(world, club, ClubEvent.grew, ++club.lv);
}

register('club@getTaskInfo', ({ account, args }) => {
  // The result is dropped; the call is there to make sure that the player has a club.
  ownClub(account);
  const list = lists[args.int('type') as ClubTaskType] ?? refuse(BAD_ARGUMENT);
  return { taskList: listGoals(account, list).map(task => withActivity(account, task)) };
});

register('club@doneTask', ({ account, world, args }) => {
  const id = args.int('taskId');
  const list = Object.values(lists).find(({ goals }) => goals.some(goal => goal.id === id)) ?? refuse('任务不存在');
  gainActivity(world, ownClub(account), account.playerId);
  return { reward: claimGoal(account, list, id) };
});

defineTip('clubTask', (account, world) => ({
  hasTaskTips: !!clubOf(world, account.playerId) && Object.values(lists).some(list => hasClaimable(account, list)),
}));
