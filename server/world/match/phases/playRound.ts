import { Attack, type Phase } from '../game/Attack';
import type { Game } from '../game/Game';
import type { Side } from '../game/Side';
import { counter, overlap, stormCounter } from './counters';
import { decision } from './decision';
import { chip, cross, delivery, sprint } from './delivery';
import { dribble } from './dribble';
import { freeKick } from './freeKick';
import { midfield } from './midfield';
import { opening } from './opening';
import { penalty } from './penalty';
import { corner, throwIn } from './restarts';
import { goal, strike } from './strike';

const phases: Record<Exclude<Phase, 'over'>, (attack: Attack) => Phase> = {
  opening,
  midfield,
  delivery,
  chip,
  sprint,
  dribble,
  cross,
  decision,
  strike,
  goal,
  corner,
  freeKick,
  penalty,
  throwIn,
  counter,
  overlap,
  stormCounter,
};

/** Plays a listed round, and whatever follows from it. */
export function playRound(game: Game, side: Side): void {
  const attack = new Attack(game, side);
  for (let phase: Phase = 'opening'; phase !== 'over'; ) phase = phases[phase](attack);
}
