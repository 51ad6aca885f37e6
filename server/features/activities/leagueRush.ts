import { titleReward } from '../../../content/catalogue/looks';
import { playersOf } from '../../../content/catalogue/players';
import { playerReward, type Reward } from '../../../content/catalogue/rewards';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { TaskState } from '../../../src/names/TaskState';
import type { Account } from '../../world/Account';
import { defineActivity, Goals, type Run, type RunGoal, runOf, task, things } from '../../world/activities';
import { seeded, shuffled } from '../../world/chance';
import { fansFor, fansOf } from '../../world/progress/fans';
import { standingOf } from '../../world/progress/standing';
import { isPreparingForLeague } from './firstSteps';

const Kind = { reach: 1, win: 2 };
const PLAYERS_SHOWN = 6;

const goal = (kind: number, target: number, reward: Reward[]): RunGoal => ({
  intro: `${target}:${kind}`,
  progress: ({ account }) => standingOf(account)[kind === Kind.win ? 'wonLv' : 'leagueLv'] ?? 0,
  target,
  reward,
  gotoStr: 'Match',
});
const reach = (tier: number) =>
  goal(Kind.reach, tier, things(tier % 2 ? { icon_draw: tier } : { icon_diam: 100 * tier }));
const win = (tier: number, ...more: Reward[]) => goal(Kind.win, tier, [...things({ icon_greatdraw: tier }), ...more]);

const lowerTiers = new Goals('tiers', [...[2, 3, 4].map(reach), win(4), ...[5, 6, 7, 8].map(reach), win(8)]);
const upperTiers = new Goals('tiers', [
  ...[9, 10, 11, 12].map(reach),
  win(12),
  ...[13, 14, 15].map(reach),
  win(15, titleReward('league_champion_15')),
]);

function isThrough(account: Account, id: ActivityId, goals: Goals): boolean {
  const run = runOf(account, id);
  return !!run && goals.isAllClaimed(run);
}

function chainOf(goals: Goals) {
  const info = (run: Run) => {
    const taskInfo = goals.list(run).map(row => ({ ...row, request: { leagueLv: row.request.target } }));
    const shown = taskInfo.find(({ state }) => state !== TaskState.claimed) ?? taskInfo.at(-1)!;
    const tier = shown.request.leagueLv;
    const players = shuffled(seeded(`tier${tier}`), playersOf(Math.min(5, 3 + Math.floor(tier / 4))));
    const memberList = players.slice(0, PLAYERS_SHOWN).map(({ memberId }) => playerReward(memberId));
    return { taskInfo, showTaskId: shown.id, memberList };
  };
  return { info, hasTip: goals.hasClaimable, getReward: (run: Run, id: string) => goals.claim(run, Number(id)) };
}

defineActivity(ActivityId.LeagueRush, {
  ...chainOf(lowerTiers),
  isOffered: account => !isPreparingForLeague(account),
  // Its button leads to the upper tiers, too.
  isFinish: ({ account }) => isThrough(account, ActivityId.LeagueRush2, upperTiers),
});

defineActivity(ActivityId.LeagueRush2, {
  ...chainOf(upperTiers),
  isOffered: account => isThrough(account, ActivityId.LeagueRush, lowerTiers),
  isFinish: upperTiers.isAllClaimed,
});

const fanLevel = (target: number): RunGoal => ({
  intro: `球迷等级达到${target}级`,
  progress: ({ account }) => fansOf(account).lv,
  target,
  reward: things({ icon_diam: 20 * target, icon_money: 10_000 * target }),
  gotoStr: 'Match',
});

const fanTasks = new Goals('tasks', [
  ...[5, 20, 60].map(wins => task('leagueWon', wins, things({ icon_draw: 2 + wins / 5 }))),
  ...[2, 4, 6, 9, 12, 16, 20].map(fanLevel),
]);

defineActivity(ActivityId.RushMatch, {
  info(run) {
    const { lv, num } = fansOf(run.account);
    return { fansLv: lv, fansNum: num, nextFansNum: fansFor(lv + 1), taskInfo: fanTasks.list(run) };
  },
  hasTip: fanTasks.hasClaimable,
  isFinish: fanTasks.isAllClaimed,
  getReward: (run, id) => fanTasks.claim(run, Number(id)),
});
