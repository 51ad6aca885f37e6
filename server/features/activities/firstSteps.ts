import { FIRST_ELEVEN, playerById, STAND_INS } from '../../../content/catalogue/players';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { FuncId } from '../../../src/names/FuncId';
import { TaskState } from '../../../src/names/TaskState';
import type { Account } from '../../world/Account';
import { onEveryVisit, onFirstVisit } from '../../world/accounts/visits';
import { defineActivity, Goals, type Run, type RunGoal, runOf, steps, task, things } from '../../world/activities';
import { isFunctionOpen, openFunction } from '../../world/functions';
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

const countPrepared = (run: Run) => preparations.list(run).filter(({ state }) => state !== TaskState.running).length;

defineActivity(ActivityId.LeagueOpen, {
  info: run => ({ taskInfo: preparations.list(run) }),
  entry: run => ({ currNum: countPrepared(run), targetNum: preparations.goals.length }),
  hasTip: preparations.hasClaimable,
  isFinish: preparations.isAllClaimed,
  getReward: preparations.claimAll,
});

/** The league's own goals wait until this is over. */
export function isPreparingForLeague(account: Account): boolean {
  const run = runOf(account, ActivityId.LeagueOpen);
  return !!run && !preparations.isAllClaimed(run);
}

// Its guide starts with the last of them, and leads into the league.
onEveryVisit(account => {
  const run = isFunctionOpen(account, FuncId.League) ? undefined : runOf(account, ActivityId.LeagueOpen);
  if (run && countPrepared(run) === preparations.goals.length) openFunction(account, FuncId.League);
});

const FORMER_LEVEL = 6;

// The league once opened with a team level alone. Who has it keeps it.
onFirstVisit('league', account => {
  if (playerOf(account).playerLv >= FORMER_LEVEL) openFunction(account, FuncId.League);
});
