import { FIRST_ELEVEN, playerById } from '../../../content/catalogue/players';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { TaskState } from '../../../src/names/TaskState';
import type { Account } from '../../world/Account';
import { defineActivity, Goals, type Run, type RunGoal, runOf, steps, task, things } from '../../world/activities';
import { mainTaskId } from '../../world/mainTask';
import { playerOf } from '../../world/player';
import { defineTip } from '../../world/tips';

/** The main task with which each of the town's eleven joins. */
const JOINS_AT = [2002, 2003, 2005, 2006, 2008, 3001, 3002, 3004, 3006, 3007, 4001];

const gathered = ({ account }: Run) => JOINS_AT.filter(taskId => mainTaskId(account) >= taskId).length;

const teammates = new Goals(
  'players',
  steps(
    gathered,
    JOINS_AT.map((_, index) => [index + 1, things({ icon_money: 2000 })]),
  ),
);
const wholeTeam = new Goals('team', steps(gathered, [[JOINS_AT.length, things({ icon_diam: 200 })]]));

defineActivity(ActivityId.BuildTeam, {
  info(run) {
    const [big] = wholeTeam.list(run);
    const memberInfo = FIRST_ELEVEN.map(id => playerById(id)!).map(({ pic, name }) => ({ pic, name }));
    const collectInfo = teammates
      .list(run)
      .map(({ state }, index) => ({ state, rewardMemberId: FIRST_ELEVEN[index]! }));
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
