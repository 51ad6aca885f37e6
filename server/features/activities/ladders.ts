import { numberReward } from '../../../content/catalogue/rewards';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { TaskState } from '../../../src/names/TaskState';
import { dayRow, defineActivity, Goals, type Run, rechargeLadder, task, things } from '../../world/activities';

const AMOUNTS = [6, 30, 98, 198, 328, 648];

/** Each rung gives diamonds, money, and more of the activity's own item. */
const ladderOf = (pic: string, first: number, amounts = AMOUNTS) =>
  rechargeLadder(
    amounts.map((amount, index) => [
      amount,
      things({ [pic]: first * (index + 1), icon_diam: amount * 2, icon_money: amount * 2000 }),
    ]),
  );

defineActivity(ActivityId.AccumulateCharge, ladderOf('icon_greatdraw', 2, [30, 98, 198, 328, 648, 1000, 2000]));
defineActivity(ActivityId.leichong51, ladderOf('icon_chuanpiao', 3));
defineActivity(ActivityId.VoridudiLeichong, ladderOf('piece_any5', 5));
defineActivity(ActivityId.DLS_Charge, ladderOf('icon_cur', 100));
defineActivity(ActivityId.DailyCharge, ladderOf('icon_draw', 2, AMOUNTS.slice(0, 4)));

/** What each round asks for on top of the one before, and its jersey number. */
const ROUNDS = [
  [98, 8],
  [198, 13],
  [328, 14],
  [648, 10],
] as const;

const paidBefore = (index: number) => ROUNDS.slice(0, index).reduce((sum, [amount]) => sum + amount, 0);

const rounds = new Goals(
  'rounds',
  ROUNDS.map(([amount, number], index) => {
    const jersey = numberReward(jerseyNumbers.find(one => one.number === number)!.skillId);
    return task('paid', paidBefore(index + 1), [jersey, ...things({ item_thread: 20, icon_diam: amount * 2 })]);
  }),
);

defineActivity(ActivityId.LeiChong, {
  info(run) {
    const round = rounds.current(run);
    const { state, reward } = rounds.list(run)[round - 1]!;
    return {
      round,
      state,
      reward,
      rechargeNum: run.counted('paid') - paidBefore(round - 1),
      needRechargeNum: ROUNDS[round - 1]![0],
    };
  },
  hasTip: rounds.hasClaimable,
  leavesDotToList: true,
  isFinish: rounds.isAllClaimed,
  getReward: run => rounds.claim(run, rounds.current(run)),
});

const daysPaid = (run: Run) => run.countedByDay('paid').filter(money => money > 0).length;

const weekDays = dayRow(
  [
    things({ icon_draw: 3 }),
    things({ icon_diam: 150 }),
    things({ item_star: 5 }),
    things({ icon_greatdraw: 3 }),
    things({ piece_any5: 20 }),
  ],
  daysPaid,
);

const bigRewardState = (run: Run) => (weekDays.isAllClaimed(run) ? TaskState.claimed : TaskState.running);

defineActivity(ActivityId.WeekCharge, {
  info: run => ({
    detailInfo: weekDays.list(run),
    todayChargeState: Number(run.countedByDay('paid').at(-1)! > 0),
    bigRewardState: bigRewardState(run),
  }),
  entry: run => ({ bigRewardState: bigRewardState(run) }),
  hasTip: weekDays.hasClaimable,
  getReward: weekDays.claimAll,
  owed: weekDays.settleDue,
});
