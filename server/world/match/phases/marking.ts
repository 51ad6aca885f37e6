import { BattleLine } from '../../../../src/names/match/BattleConst';
import type { Athlete } from '../game/Athlete';
import type { Attack } from '../game/Attack';

/** Rows: how far a defender goes to mark, and how much further an attacker may seem to him. */
const REACH = 7;
const DRIFT = 4;
const ATTENTION = 0.85;

function markNearest({ game }: Attack, defenders: Athlete[], attackers: Athlete[]): void {
  for (const defender of defenders) {
    let nearest: Athlete | undefined;
    let least = REACH;
    for (const attacker of attackers) {
      const distance = Math.abs(attacker.x - defender.x) + DRIFT * game.random();
      if (distance >= least) continue;
      nearest = attacker;
      least = distance;
    }
    if (game.happens(ATTENTION)) nearest?.markers.push(defender);
  }
}

/** Each defender takes the nearest attacker of the line that faces his, so the formations decide who is free. */
export function assignMarkers(attack: Attack): void {
  const { att, def } = attack;
  for (const { athletes } of [att, def])
    for (const athlete of athletes) if (athlete.markers.length > 0) athlete.markers = [];
  markNearest(attack, def.inLine(BattleLine.def_midfield), att.inLine(BattleLine.att_midfield));
  markNearest(attack, def.inLine(BattleLine.back), att.inLine(BattleLine.foward));
}

/** Gives an attacker a marker from a line, or frees him, as a script asks. */
export function setMarked(attack: Attack, attacker: Athlete, line: BattleLine, isMarked?: boolean): void {
  const marker = isMarked && attacker.markers.length === 0 ? attack.def.inLine(line).at(0) : undefined;
  if (marker) attack.mark(marker, attacker);
  if (isMarked === false) attacker.markers = [];
}
