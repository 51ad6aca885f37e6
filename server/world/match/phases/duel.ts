import type { AttrKey } from '../../../../src/names/squad/attrs';
import type { Athlete } from '../game/Athlete';
import type { Attack, Pressure } from '../game/Attack';
import { DUEL, edgeOf, luck, weightOf } from '../game/odds';
import { lastStands } from '../skills/duels';
import { fireFirst } from '../skills/fire';

/** The attributes that count in a duel, each side's two in equal parts. */
export interface Contest {
  carrier: [AttrKey, AttrKey];
  marker: [AttrKey, AttrKey];
}

const sumOf = (athlete: Athlete, [one, other]: [AttrKey, AttrKey]) => athlete.attr(one) + athlete.attr(other);

/** What the first marker deals, and all others together. */
function blowsOf(
  attack: Attack,
  contest: Contest,
  { dam, guard }: Pressure,
  spread: number,
): [first: number, others: number] {
  const { carrier } = attack;
  const own = sumOf(carrier, contest.carrier);
  const factor = DUEL.dealt * luck(attack, spread) * (1 - guard);
  const blow = (marker?: Athlete) =>
    marker ? factor * weightOf(marker, carrier) * edgeOf(sumOf(marker, contest.marker), own) : 0;
  const others = DUEL.helpers.reduce((sum, share, i) => sum + share * blow(carrier.markers[i + 1]), 0);
  return [Math.round(blow(carrier.markers[0]) + dam * (1 - guard)), Math.round(others)];
}

/** The player on the ball against his markers: he keeps it as long as he has stamina left. Answers whether he has. */
export function duel(attack: Attack, contest: Contest, scripted?: Pressure['outcome']): boolean {
  const { carrier, move, pressure } = attack;
  attack.pressure = { dam: 0, guard: 0 };
  const [marker] = carrier.markers;
  if (!marker) return true;

  const spread = scripted ? 0 : DUEL.spread;
  let [first, others] = blowsOf(attack, contest, pressure, spread);
  const outcome = pressure.outcome ?? scripted;
  if (outcome === 'lost') first = Math.max(first, carrier.hp - others);
  if (outcome === 'won' && first + others >= carrier.hp) [first, others] = [Math.max(0, carrier.hp - 1), 0];
  const edge = edgeOf(sumOf(carrier, contest.carrier), sumOf(marker, contest.marker));
  move.attDam = Math.round(DUEL.taken * weightOf(marker, carrier) * edge * luck(attack, spread));
  move.defDam = first;
  move.def2Dam = others;
  marker.hurt(move.attDam);
  carrier.hurt(first + others);

  if (carrier.hp === 0 && !outcome) fireFirst(attack, lastStands);
  move.attDead = carrier.hp === 0;
  if (move.attDead) pressure.onFall?.();
  return !move.attDead;
}
