import { featured } from '../../../content/catalogue/featured';
import { playersOf } from '../../../content/catalogue/players';
import { playerReward } from '../../../content/catalogue/rewards';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { TaskState } from '../../../src/names/TaskState';
import { atPlace } from '../../net/Arguments';
import type { Account } from '../../world/Account';
import {
  dayRow,
  defineActivity,
  defineRunState,
  Goals,
  oncePerRequest,
  type Run,
  runOf,
  shown,
  steps,
  task,
  things,
} from '../../world/activities';
import { give } from '../../world/rewards';
import { lineupOf } from '../../world/squad/lineups';
import { ownedMemberIds } from '../../world/squad/roster';
import { seasonNumber } from '../../world/time/periods';

const signIns = featured.sign.map(star =>
  dayRow([
    things({ icon_diam: 100 }),
    things({ icon_draw: 5 }),
    things({ icon_memberexp: 20_000 }),
    things({ icon_money: 200_000 }),
    things({ item_star: 5 }),
    things({ icon_diam: 300 }),
    [playerReward(star.memberId)],
  ]),
);
const signDays = ({ span }: Run) => signIns[seasonNumber(span.start) - 1]!;

/** As clients are told it. Until his sign-in is over, a newcomer stays in the season whose star he has been promised. */
export function playersSeason(account: Account): number {
  const run = runOf(account, ActivityId.Sign);
  const isPromised = run && !signDays(run).isAllClaimed(run);
  return seasonNumber(isPromised ? run.span.start : account.world.clock.now());
}

defineActivity(ActivityId.Sign, {
  info: run => ({ detailInfo: signDays(run).list(run), currDay: Math.min(7, run.counted('login')) }),
  hasTip: run => signDays(run).hasClaimable(run),
  isFinish: run => signDays(run).isAllClaimed(run),
  getReward: run => signDays(run).claimAll(run),
});

const morenTasks = new Goals('tasks', [
  task('matchWon', 15, things({ icon_diam: 200 })),
  task('playerDrawn', 30, things({ icon_greatdraw: 2 })),
  task('paid', 30, things({ item_cup: 3 })),
]);
const moren = new Goals(
  'big',
  steps(
    run => morenTasks.list(run).filter(({ state }) => state !== TaskState.running).length,
    [[morenTasks.goals.length, [playerReward(featured.moren.memberId)]]],
  ),
);

defineActivity(ActivityId.Moren, {
  info(run) {
    const [big] = moren.list(run);
    const taskInfo = morenTasks.list(run).map((row, index) => ({
      ...row,
      request: { ...row.request, isPayRequest: morenTasks.goals[index]!.progress === 'paid' },
    }));
    return { taskInfo, bigReward: big!.reward, bigRewardState: big!.state };
  },
  hasTip: morenTasks.hasClaimable,
  isFinish: run => moren.isAllClaimed(run) && morenTasks.isAllClaimed(run),
  getReward: (run, param) =>
    param === '1_1' ? moren.claimAll(run) : morenTasks.claim(run, Number(param.split('_')[1])),
});

/** The positions of each team to collect, and the quality of its players. */
const TEAMS: [positions: number[], quality: number][] = [
  [[0, 1, 1, 1, 1, 2, 2, 3, 3, 4, 4], 3],
  [[0, 1, 1, 1, 2, 3, 3, 4, 4, 4, 4], 4],
  [[0, 1, 1, 1, 2, 2, 2, 3, 3, 3, 4], 5],
];

const ownedIds = oncePerRequest(run => ownedMemberIds(run.account));

const collections = TEAMS.map(([positions, quality]) => {
  const members = positions.map((type, index) => playersOf(quality, type)[index - positions.indexOf(type)]!);
  const owned = (run: Run) => members.filter(({ memberId }) => ownedIds(run).has(memberId));
  const reward = things({ icon_diam: 25 * 2 ** (quality - 3) });
  const rows = steps(
    run => owned(run).length,
    members.map((_, index) => [index + 1, reward]),
  );
  return { members, owned, goals: new Goals(`team${quality}`, rows) };
});

defineActivity(ActivityId.Collection, {
  info: run => ({
    tabInfo: collections.map(({ members, owned, goals }) => ({
      currNum: owned(run).length,
      memberInfo: members.map(member => {
        const { memberId, pic, name } = member;
        return { memberId, pic, name, have: owned(run).includes(member) };
      }),
      collectInfo: goals.list(run).map(({ state, reward, request }) => ({ state, reward, needNum: request.target })),
    })),
  }),
  hasTip: run => collections.some(({ goals }) => goals.hasClaimable(run)),
  isFinish: run => collections.every(({ goals }) => goals.isAllClaimed(run)),
  getReward: (run, tab) => atPlace(collections, tab).goals.claimAll(run),
});

const challenges = new Goals('tasks', [
  task('playerLevelUp', 10, things({ icon_memberexp: 30_000 })),
  task('stageWon', 20, things({ icon_energy: 60 })),
  task('goalScored', 30, things({ icon_draw: 3 })),
  task('arenaPlayed', 5, things({ icon_diam: 100 })),
]);
const CHALLENGE_PACK = things({ icon_greatdraw: 3, box_gold: 1, icon_diam: 300, item_star: 5 });

defineActivity(ActivityId.timedChallenge, {
  info(run) {
    const [training, ...others] = challenges.list(run);
    return {
      taskList: [{ ...training!, playerMemberId: lineupOf(run.account).ids.at(-1) }, ...others],
      bigPackReward: shown(run, CHALLENGE_PACK),
      state: Number(challenges.isAllClaimed(run)),
    };
  },
  hasTip: challenges.hasClaimable,
  entry: run => ({ isHide: challenges.isAllClaimed(run) }),
  leavesDotToList: true,
  getReward(run) {
    const reward = challenges.claimAll(run);
    return challenges.isAllClaimed(run) ? { reward, bigPackReward: give(run.account, CHALLENGE_PACK) } : reward;
  },
  owed(run) {
    const due = challenges.settleDue(run);
    const isLast = due.length > 0 && challenges.list(run).every(({ state }) => state !== TaskState.running);
    return isLast ? [...due, ...CHALLENGE_PACK] : due;
  },
});

const outfitNotice = defineRunState('notice', () => ({ isSeen: false }));

defineActivity(ActivityId.Cloth, {
  info: () => ({}),
  hasTip: run => !outfitNotice(run).isSeen,
  markFinish(run) {
    outfitNotice(run).isSeen = true;
    return {};
  },
});
