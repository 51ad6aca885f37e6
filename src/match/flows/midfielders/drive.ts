import { Anim } from '../../../names/match/Anim';
import type { PlayerActor } from '../../actors/PlayerActor';

/** A midfielder takes the ball forward: past his markers, if he has any. */
export function drive(passer: PlayerActor, onArrive: () => void): void {
  if (passer.resists.length) passer.playLine3Break(onArrive);
  else passer.moveForward(2, { seconds: 0.75, anim: Anim.move1 }, onArrive);
}
