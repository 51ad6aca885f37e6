import { stageLabel } from '../../../content/catalogue/stages';
import { GotoType } from '../../../src/names/GotoType';
import { BRAZIL } from '../../../src/names/town';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onEveryVisit } from '../../world/accounts/visits';
import { FIRST_BRAZIL_TASK, setMainTask } from '../../world/mainTask';
import { defineSlice, type Owner } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { starsAt } from '../../world/progress/campaign';
import { standingOf } from '../../world/progress/standing';

/** The trip is offered to those who have won it. */
const STAGE = 1009;
const State = { hidden: 0, offered: 1, ready: 2 };

const TASKS: [intro: string, progress: (owner: Owner) => number, target: number, gotoStr: string][] = [
  [`通关征程${stageLabel(STAGE)}`, owner => starsAt(owner, STAGE), 1, 'Army'],
  ['球队等级达到55级', owner => playerOf(owner).playerLv, 55, 'DailyTask'],
  ['球队战力达到10万', owner => playerOf(owner).playerBattlePoint, 100_000, 'Role'],
  ['升入第6级联赛', owner => standingOf(owner).leagueLv, 6, 'Match'],
];

const taskList = (owner: Owner) =>
  TASKS.map(([intro, progress, maxProcess, gotoStr]) => {
    return { intro, process: Math.min(progress(owner), maxProcess), maxProcess, gotoStr, gotoType: GotoType.screen };
  });

function stateOf(owner: Owner): number {
  if (playerOf(owner).dlcVersion >= BRAZIL || !starsAt(owner, STAGE)) return State.hidden;
  return taskList(owner).every(({ process, maxProcess }) => process >= maxProcess) ? State.ready : State.offered;
}

const told = defineSlice('secondTown', () => ({ state: State.hidden }));

onEveryVisit((account, world) => {
  const state = stateOf(account);
  if (state !== told(account).state) world.push(account, 'push@dlc', {});
  told(account).state = state;
});

register('player@getViewDlcState', ({ account }) => ({ dlcStateArr: [stateOf(account)] }));

register('player@getDlcInfo', ({ account }) => ({ taskList: taskList(account) }));

register('player@updateDlcVersion', ({ account, args }) => {
  const version = args.int('dlcVersion', { min: BRAZIL, max: BRAZIL });
  // Who has lost the answer asks again.
  if (playerOf(account).dlcVersion === version) return {};
  demand(stateOf(account) === State.ready, '还不能出发');
  playerOf(account).dlcVersion = version;
  setMainTask(account, FIRST_BRAZIL_TASK);
  return {};
});
