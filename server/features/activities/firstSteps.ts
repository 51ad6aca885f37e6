import { FIRST_ELEVEN, playerById, STAND_INS } from '../../../content/catalogue/players';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { TaskState } from '../../../src/names/TaskState';
import type { Account } from '../../world/Account';
import { defineActivity, Goals, type Run, type RunGoal, runOf, steps, task, things } from '../../world/activities';
import { playerOf } from '../../world/player';
import { standInsOf } from '../../world/squad/roster';
import { defineTip } from '../../world/tips';

/** The town's eleven, in the order in which they come together. */
const TEAM = [...FIRST_ELEVEN.filter(id => !(id in STAND_INS)), ...Object.keys(STAND_INS).map(Number)];

/** Who has been there once counts, even if his card has been spent since. */
const gathered = ({ account }: Run) => TEAM.length - standInsOf(account).length;

const teammates = new Goals(
  'players',
  steps(
    gathered,
    TEAM.map((_, index) => [index + 1, things({ icon_money: 2000 })]),
  ),
);
const wholeTeam = new Goals('team', steps(gathered, [[TEAM.length, things({ icon_diam: 200 })]]));

defineActivity(ActivityId.BuildTeam, {
  info(run) {
    const [big] = wholeTeam.list(run);
    const memberInfo = TEAM.map(id => playerById(id)!).map(({ pic, name }) => ({ pic, name }));
    const collectInfo = teammates.list(run).map(({ state }, index) => ({ state, rewardMemberId: TEAM[index]! }));
    return {
      tabInfo: [{ currNum: gathered(run), memberInfo, collectInfo }],
      bigReward: big!.reward,
      bigState: big!.state,
    };
  },
  hasTip: run => teammates.hasClaimable(run) || wholeTeam.hasClaimable(run),
  isFinish: run => teammates.isAllClaimed(run) && wholeTeam.isAllClaimed(run),
  getReward: (run, param) => (param === '-1' ? { bigReward: wholeTeam.claimAll(run) } : teammates.claimAll(run)),
});

declare module '../../../src/model/records/Tips' {
  interface TipRecords {
    collectMember: { currNum: number };
  }
}

defineTip('collectMember', account => {
  const run = runOf(account, ActivityId.BuildTeam);
  return { currNum: run ? gathered(run) : 0 };
});

const SCROLL = things({ icon_draw: 1 });

const teamLevel = (target: number): RunGoal => ({
  intro: `球队等级达到${target}级`,
  progress: ({ account }) => playerOf(account).playerLv,
  target,
  reward: SCROLL,
});

const preparations = new Goals('tasks', [
  task('stageWon', 3, SCROLL),
  task('stageWon', 9, SCROLL),
  task('goalScored', 12, SCROLL),
  task('playerLevelUp', 5, SCROLL),
  task('playerLevelUp', 20, SCROLL),
  task('playerDrawn', 3, SCROLL),
  teamLevel(4),
  teamLevel(6),
]);

defineActivity(ActivityId.LeagueOpen, {
  info: run => ({ taskInfo: preparations.list(run) }),
  entry: run => ({
    currNum: preparations.list(run).filter(({ state }) => state !== TaskState.running).length,
    targetNum: preparations.goals.length,
  }),
  hasTip: preparations.hasClaimable,
  isFinish: preparations.isAllClaimed,
  getReward: preparations.claimAll,
});

/** The league's own goals wait until this is over. */
export function isPreparingForLeague(account: Account): boolean {
  const run = runOf(account, ActivityId.LeagueOpen);
  return !!run && !preparations.isAllClaimed(run);
}
