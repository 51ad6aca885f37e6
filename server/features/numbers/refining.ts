/*
 * Covers the later steps of a legend, from coronation through refining to empowering. Coronation
 * rolls the first attributes, and refining raises them round by round up to a cap that grows with
 * the round. After the last round the legend moves to empowering, where a roll waits as pending
 * until it is saved or replaced. Handlers change the legend that legendAt returns, and legendChain
 * uses the same function along with refiningFields for its own replies.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { ATTR_KEYS } from '../../../src/names/squad/attrs';
import { LegendState, RefineState } from '../../../src/names/squad/legend';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { between, type Random, shuffled } from '../../world/chance';
import type { Owner } from '../../world/Owner';
import { give, showReward, take } from '../../world/rewards';
import type { Legend } from '../../world/squad/outfit/Legend';
import { branchesOf, legendOf } from '../../world/squad/outfit/legends';
import { sumAttrs } from '../../world/squad/strength';

/** The cap of each attribute, by round. */
const CAPS = [40, 80, 120];
const CROWNED_POINTS = [4, 10] as const;
/**
 * The points pair is spread into between as its lower and upper bound, as are CROWNED_POINTS and
 * the empowering percent.
 */
const REFINE = { cost: itemReward('item_thread', 1), attrs: 4, points: [2, 5] } as const;
const EMPOWER = { cost: itemReward('icon_greatempower', 2), attrs: 2, percent: [1, 3], levels: 10 } as const;
const RESET_COST = itemReward('icon_diam', 100);

/**
 * Rounds count from 1, so round 1 has a cap of 40 and round 3 one of 120. Finishing the last round
 * leaves round at 4, which still reads the last cap.
 */
const capOf = ({ round }: Legend) => CAPS[Math.min(round, CAPS.length) - 1];
/** What players read as the jersey's rank. */
const roundsDone = ({ round }: Legend) => round - 1;
/**
 * Gives back the cost of each saved level: at level 3 that is 3 times 2, so 6. Rolls that were
 * paid for but never saved are not counted.
 */
const resetReward = ({ empowerLv }: Legend) => ({ ...EMPOWER.cost, num: EMPOWER.cost.num * empowerLv });

/** A number's legend, to change it. Refuses unless it is at one of these steps. */
export function legendAt(owner: Owner, skillId: number, ...states: LegendState[]): Legend {
  const legend = legendOf(owner, skillId);
  demand(legend && states.includes(legend.state), '传奇之路不在这一步');
  return legend;
}

/** What a legend's record tells of refining and empowering. */
export const refiningFields = (owner: Owner, legend: Legend) => ({
  isNew: legend.isNew,
  refineAttr: legend.refineAttr,
  maxAttr: capOf(legend),
  round: roundsDone(legend),
  refineCost: [showReward(owner, REFINE.cost)],
  empowerAttr: legend.empowerAttr,
  tempEmpowerAttr: legend.pending,
  empowerLv: legend.empowerLv,
  maxEmpowerLv: EMPOWER.levels,
  empowerCost: [showReward(owner, EMPOWER.cost)],
  resetCost: [showReward(owner, RESET_COST)],
  resetReward: [showReward(owner, resetReward(legend))],
});

register('member@legendCoronation', ({ account, args, world }) => {
  const legend = legendAt(account, args.int('numberSkillId'), LegendState.coronation);
  legend.state = LegendState.refining;
  // Every attribute gets its own roll, and these values are what refining builds on.
  legend.refineAttr = makeAttrs(() => between(world.random, ...CROWNED_POINTS));
  return { refineAttr: legend.refineAttr };
});

/**
 * The attributes that can still grow; when there are none, the round is complete.
 */
const belowCap = (legend: Legend) => ATTR_KEYS.filter(key => legend.refineAttr[key] < capOf(legend));

function refine(legend: Legend, random: Random): void {
  // Picks up to four different attributes, or fewer when fewer are below the cap. A gain is cut at
  // the cap: 38 plus a roll of 5 becomes 40 in round 1.
  for (const key of shuffled(random, belowCap(legend)).slice(0, REFINE.attrs))
    legend.refineAttr[key] = Math.min(capOf(legend), legend.refineAttr[key] + between(random, ...REFINE.points));
}

function endRound(legend: Legend): RefineState {
  // The first finished round chooses its own branch; later rounds leave the player's choice as it
  // is.
  legend.branch ||= legend.round;
  legend.round += 1;
  // Rounds 1 and 2 lead on to the next one. Ending round 3 makes the round 4, which is past the
  // caps, so refining is over.
  if (legend.round <= CAPS.length) return RefineState.roundEnded;
  Object.assign(legend, { state: LegendState.empowering, isNew: true });
  return RefineState.finished;
}

// Ten at once stop at the end of a round, and cost only what they have used.
register('member@refineLegendSkill', ({ account, args, world }) => {
  const skillId = args.int('numberSkillId');
  const legend = legendAt(account, skillId, LegendState.refining);
  // The cap is checked before each payment, so no material is taken for a step that could raise
  // nothing.
  for (let left = args.int('num', { min: 1, max: 10 }); left > 0 && belowCap(legend).length > 0; left--) {
    take(account, [REFINE.cost]);
    refine(legend, world.random);
  }
  const refineState = belowCap(legend).length > 0 ? RefineState.goesOn : endRound(legend);
  // endRound has already raised the round, and the list starts at 0, hence the 2: after the first
  // round the round is 2 and the branch is at index 0.
  const branch = refineState === RefineState.goesOn ? undefined : branchesOf(account, skillId)[legend.round - 2];
  return { refineState, branch, round: roundsDone(legend), maxAttr: capOf(legend) };
});

register('member@switchLegendSkill', ({ account, args }) => {
  const legend = legendAt(account, args.int('numberSkillId'), LegendState.refining, LegendState.empowering);
  const branchId = args.int('branchId', { min: 1 });
  // Only finished rounds have unlocked their branch. In round 2 that is branch 1 alone; after the
  // last round, at 4, it is 1 to 3.
  demand(branchId < legend.round, '该形态尚未解锁');
  legend.branch = branchId;
  return {};
});

register('member@clearEmpowerTips', ({ account, args }) => {
  legendAt(account, args.int('numberSkillId'), LegendState.empowering).isNew = false;
  return {};
});

register('member@empowerLegendSkill', ({ account, args, world }) => {
  const legend = legendAt(account, args.int('numberSkillId'), LegendState.empowering);
  demand(legend.empowerLv < EMPOWER.levels, '赋能已达上限');
  take(account, [EMPOWER.cost]);
  const lucky = shuffled(world.random, ATTR_KEYS).slice(0, EMPOWER.attrs);
  // Attributes that were not drawn get 0, so saving leaves them unchanged. A new roll replaces one
  // that is still pending, and the level does not rise until it is saved.
  legend.pending = makeAttrs(key => (lucky.includes(key) ? between(world.random, ...EMPOWER.percent) : 0));
  return {};
});

register('member@saveEmpower', ({ account, args }) => {
  const legend = legendAt(account, args.int('numberSkillId'), LegendState.empowering);
  demand(legend.pending, '没有可以保存的赋能结果');
  legend.empowerAttr = sumAttrs([legend.empowerAttr, legend.pending]);
  legend.empowerLv += 1;
  // Without this the same roll could be saved again, adding its percentages and a level each time.
  delete legend.pending;
  return {};
});

register('member@resetEmpower', ({ account, args }) => {
  const legend = legendAt(account, args.int('numberSkillId'), LegendState.empowering);
  demand(legend.empowerLv > 0, '还没有赋能，无需重置');
  take(account, [RESET_COST]);
  // The refund depends on empowerLv, so it has to be given before the level is set back to 0.
  give(account, [resetReward(legend)]);
  // Only empowering starts over; the refined attributes, round and branch stay.
  Object.assign(legend, { empowerAttr: makeAttrs(() => 0), empowerLv: 0 });
  delete legend.pending;
  return {};
});
