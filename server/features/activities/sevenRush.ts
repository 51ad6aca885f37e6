/*
 * Runs a rush of seven days, in which tasks bring points and points open milestones. The tasks are
 * built once as rows of day and goal, and their progress comes from the deeds counted in the run.
 * The list sent to clients joins both sets, with day 0 marking the milestones.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { defineActivity, Goals, type RunGoal, settleDueIn, shown, steps, task, things } from '../../world/activities';
import type { Deed } from '../../world/progress/counters';

const DAYS = 7;
/**
 * Seven days of five tasks make 350 points, just what the last milestone asks, so a change here or
 * in the number of tasks moves that goal out of step.
 */
const POINTS = 10;

/** What each day asks for grows with its number; all is counted from the first day on. */
const tasksOn = (day: number): RunGoal[] => [
  task('login', day, things({ icon_diam: 50 }), POINTS),
  task('stageWon', 6 * day, things({ icon_energy: 30, icon_money: 20_000 * day }), POINTS),
  task('playerLevelUp', 15 * day, things({ icon_memberexp: 5000 * day }), POINTS),
  task('playerDrawn', 5 * day, things({ icon_draw: 2 }), POINTS),
  task(day < 3 ? 'matchWon' : 'leagueWon', 3 * day, things({ item_star: 1, icon_diam: 30 }), POINTS),
];

const rows = Array.from({ length: DAYS }, (_, index) =>
  tasksOn(index + 1).map(goal => ({ goal, day: index + 1 })),
).flat();

const tasks = new Goals(
  'tasks',
  rows.map(({ goal, day }) => ({
    ...goal,
    // A task stays at 0 until its day, then counts everything since the first day. With 20 stages
    // won by day 2, the task of day 3 jumps from 0 to 20 and is past its 18 at once.
    progress: run => (run.day >= day ? run.counted(goal.progress as Deed) : 0),
  })),
);

const milestones = new Goals(
  'milestones',
  steps(tasks.points, [
    [50, things({ icon_diam: 100 })],
    [100, things({ icon_draw: 5 })],
    [150, things({ box_silver: 2 })],
    [200, things({ icon_diam: 300 })],
    [250, things({ icon_greatdraw: 3 })],
    [300, things({ box_gold: 1 })],
    [350, things({ piece_any5: 30 })],
  ]),
);

/** Only shown: the score is no thing of the bag. */
const SCORE = [{ ...itemReward('icon_league', POINTS), name: '冲刺积分' }];

defineActivity(ActivityId.SevenRush, {
  info: run => ({
    taskList: [
      ...tasks
        .list(run)
        .map((row, index) => ({ ...row, day: rows[index]!.day, reward: [...row.reward, ...shown(run, SCORE)] })),
      ...milestones.list(run).map(row => ({ ...row, day: 0 })),
    ],
    currDay: Math.min(DAYS, run.day),
    currScore: tasks.points(run),
    endTime: run.span.end,
    now: run.now,
  }),
  hasTip: run => tasks.hasClaimable(run) || milestones.hasClaimable(run),
  leavesDotToList: true,
  // Any parameter but 0 claims the finished tasks of all days, not of one day.
  getReward: (run, param) => (param === '0' ? milestones : tasks).claimAll(run),
  owed: settleDueIn(tasks, milestones),
});
