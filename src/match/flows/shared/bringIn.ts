import { Anim } from '../../../names/match/Anim';
import { PlayerState } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';

const RUN_TIME = 0.7;

/** A defender leaves his man and joins the markers of another, `columns` before him. The play goes on when he is there. */
export function bringIn(
  defender: PlayerActor,
  attacker: PlayerActor,
  columns: number,
  onArrive: () => void,
  turn = true,
) {
  const arrive = () => {
    defender.letGo();
    defender.idle(Anim.idle);
    onArrive();
    defender.lookAtForward();
  };
  attacker.addResistsNoSort(defender);
  defender.setPlayerState(PlayerState.none);
  const run = { seconds: RUN_TIME, anim: Anim.guard, keepsFacing: !turn };
  defender.moveTargetDefPos(attacker, attacker.resists.length, columns, run, arrive).ifCalledOff(onArrive);
  defender.setPlayerState(PlayerState.controlled);
}
