import { LineState } from '../../../src/names/competitions/stages';
import { FuncId } from '../../../src/names/FuncId';
import type { Manager } from '../Manager';

/** After so many defeats in a sitting he leaves the campaign, to grow first. Where he has done so before, he tries harder. */
const PATIENCE = { first: 3, again: 6 };
const MOST_A_SITTING = 18;
const SWEEPS_AT_ONCE = 10;
const DEAREST_STAGE = 6;

/** Plays the next stages until he lacks the energy, the level, the luck or the time. */
export function advance(manager: Manager): void {
  const patience = manager.gaveUpAt.has(manager.me.armyId) ? PATIENCE.again : PATIENCE.first;
  for (let played = 0, defeats = 0; defeats < patience && played < MOST_A_SITTING; played++) {
    const result = manager.play('power@createPowerMatch', { armyId: manager.me.armyId });
    if (!result) return;
    if (result.star) continue;
    manager.defeatsAtStages++;
    if (++defeats === patience) manager.gaveUpAt.add(manager.me.armyId);
  }
}

/** Sweeps the stages that the game names for an item. */
function sweepFor(manager: Manager, id: number): void {
  if (manager.me.energy < DEAREST_STAGE) return;
  const { itemInfo, stormItemNum } = manager.ask('bag@getBreakItemInfo', { id });
  const [best] = itemInfo.filter(({ state }) => state === LineState.sweepable);
  if (!best) return;
  const most = manager.isOpen(FuncId.ArmyTenRushAttack) ? SWEEPS_AT_ONCE : 1;
  const { armyId, attTimes } = best;
  if (attTimes > 0) manager.attempt('power@quickAtt', { armyId, num: Math.min(most, attTimes) });
  else if (stormItemNum > 0) manager.attempt('power@stormAtt', { armyId, num: Math.min(most, stormItemNum) });
}

/** The energy that is left goes into the materials that he lacks, and then into the latest drill. */
export function sweep(manager: Manager): void {
  if (!manager.isOpen(FuncId.ArmyRushAttack)) return;
  for (const id of manager.lacks) sweepFor(manager, id);
  const num = manager.isOpen(FuncId.ArmyTenRushAttack) ? SWEEPS_AT_ONCE : 1;
  const armyId = latestDrill(manager.me.armyId);
  while (manager.me.energy >= DEAREST_STAGE && manager.attempt('power@quickAtt', { armyId, num }));
}

/** The eighth stage of a chapter is a drill, and so is its first. */
function latestDrill(nextStage: number): number {
  const chapter = nextStage - (nextStage % 100);
  return nextStage % 100 > 1 ? chapter + 1 : chapter - 100 + 8;
}

export function callStars(manager: Manager): void {
  while (manager.seesDot('starCall')) manager.ask('cardShop@callStar');
}
