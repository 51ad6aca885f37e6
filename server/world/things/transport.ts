import { vehicles } from '../../../content/catalogue/vehicles';
import { defineSlice, type Owner } from '../Owner';
import { standingOf } from '../progress/standing';

/** The step of the club's best vehicle; 0 before the first. */
export const transportOf = defineSlice('transport', ({ start }) => ({ lv: start === 'veteran' ? 4 : 0 }));

const RESTED = 0.05;
const TIRED_PER_TIER = 0.05;
const MOST_TIRED = 0.2;

/**
 * What the journey does to a league team's strength, as a signed fraction: a vehicle that the tier has outgrown tires.
 * Before a home match everybody has rested.
 */
export function transportEffect(owner: Owner, isAtHome: boolean): number {
  if (isAtHome) return RESTED;
  const goodUntil = vehicles[transportOf(owner).lv - 1]?.criticalLv ?? -1;
  const outgrown = standingOf(owner).leagueLv - goodUntil;
  return outgrown > 0 ? -Math.min(MOST_TIRED, outgrown * TIRED_PER_TIER) : RESTED;
}
