import { AttSide } from '../../../../src/names/match/BattleConst';
import { HALF_TIME } from '../../../../src/names/match/battle';
import type { Break } from '../Play';
import type { Game } from './Game';
import { halfTimeTeam } from './management';
import { attackCounts, lineUpsOf } from './records';
import { controlRateOf, dealAttacks } from './turns';

/** Whether half time lies between the round that has been played and the next. */
export function isHalfTime({ turns, round, hasHalfTime }: Game): boolean {
  return hasHalfTime && round > 0 && (turns[round - 1].time ?? 0) < HALF_TIME && (turns[round].time ?? 0) > HALF_TIME;
}

/** The second half goes by the possession of the new line-ups. */
function dealSecondHalf(game: Game): void {
  const { turns, round, random, host, guest } = game;
  const sides = dealAttacks(random, controlRateOf(host.team, guest.team));
  game.turns = turns.map((turn, i) => (i < round ? turn : { ...turn, attSide: sides[i - round] }));
}

/** Takes in the line-ups that the sides have decided on. */
export function takeBreak(game: Game, cause: Break['cause']): void {
  const { host, guest, fixture } = game;
  const before = { [AttSide.left]: host.bench(), [AttSide.right]: guest.bench() };
  const decided = game.decisions.lineups[game.plays.length];
  for (const side of [host, guest]) {
    // A plan made before the match would bring on another for whoever has been sent off.
    const planned = cause === 'halfTime' && side.sentOff === 0 ? fixture.secondHalf?.[side.side] : undefined;
    const team = decided?.[side.side] ?? planned ?? (cause === 'halfTime' ? halfTimeTeam(game, side) : undefined);
    if (!team) continue;
    side.lineUp(team);
    side.hasChanged = true;
    game.noteSkills();
  }
  if (cause === 'halfTime') {
    for (const athlete of [...host.athletes, ...guest.athletes]) athlete.heal(athlete.maxHp);
    if ((decided ?? fixture.secondHalf) && !fixture.script?.turns) dealSecondHalf(game);
  }
  const record = { matchId: fixture.id, turns: game.turns, ...attackCounts(game), ...lineUpsOf(game) };
  game.plays.push({ kind: 'break', cause, before, record, shows: cause === 'halfTime' ? [cause] : [] });
}
