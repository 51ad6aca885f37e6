import type { PointData } from '../../../engine/pixi';
import { Anim } from '../../../names/match/Anim';
import { PlayerState } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { AttackCount } from '../../turns/BattleTurn';
import type { AnyFlow } from '../BaseFlow';

/** A defender gets to the ball first, and ends the attack by what he does there. Until then he takes part in nothing else. */
export function sendToBall(
  flow: AnyFlow,
  defender: PlayerActor,
  place: PointData,
  seconds: number,
  onArrive: () => void,
  count?: AttackCount,
): void {
  flow.endsWith(defender.moveDetailPos(place, { seconds, anim: Anim.break_through }, onArrive), count);
  defender.setPlayerState(PlayerState.controlled);
}
