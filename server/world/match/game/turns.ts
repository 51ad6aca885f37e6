import type { TurnEntry } from '../../../../src/model/records/match/MatchRecord';
import { AttSide, BattleLine } from '../../../../src/names/match/BattleConst';
import { HALF_TIME, isFullMatch, MatchForm } from '../../../../src/names/match/battle';
import { between, type Random, shuffled } from '../../chance';
import type { Team } from '../../squad/Team';

export const MATCH_MINUTES = 90;
const ROUNDS_A_HALF = 5;

const DRILL_ATTACKS = 3;
/** Seconds that a round keeps away from the edges of its part of the half. */
const MARGIN = 40;
/** How much of a difference between the midfields shows in the possession. */
const CONTROL_WEIGHT = 0.5;
const CONTROL_LIMIT = 0.7;

function midfieldOf({ members }: Team): number {
  let sum = 1;
  for (const { line, attrs } of members)
    if (line === BattleLine.def_midfield || line === BattleLine.att_midfield) sum += attrs.pass + attrs.def;
  return sum ** CONTROL_WEIGHT;
}

/** The host's share of the ball, in whole per cent: more and better midfielders make more attacks. */
export function controlRateOf(host: Team, guest: Team): number {
  const own = midfieldOf(host);
  const share = own / (own + midfieldOf(guest));
  return Math.round(100 * Math.min(CONTROL_LIMIT, Math.max(1 - CONTROL_LIMIT, share))) / 100;
}

/** Who attacks in each round of a half. */
export function dealAttacks(random: Random, controlRate: number): AttSide[] {
  const ofHost = Math.floor(ROUNDS_A_HALF * controlRate + random());
  const sides = Array.from({ length: ROUNDS_A_HALF }, (_, i) => (i < ofHost ? AttSide.left : AttSide.right));
  return shuffled(random, sides);
}

/** The rounds of a match as they are planned at its start. */
export function planTurns(random: Random, form: MatchForm, controlRate: number, attacks = DRILL_ATTACKS): TurnEntry[] {
  if (!isFullMatch(form)) {
    const attSide = form === MatchForm.untilGoal ? AttSide.left : AttSide.right;
    return Array.from({ length: attacks }, () => ({ attSide }));
  }
  const span = HALF_TIME / ROUNDS_A_HALF;
  const sides = [...dealAttacks(random, controlRate), ...dealAttacks(random, controlRate)];
  return sides.map((attSide, i) => ({ time: i * span + between(random, MARGIN, span - MARGIN), attSide }));
}
