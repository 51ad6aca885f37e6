import { Anim } from '../../../names/match/Anim';
import { PlayerState } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';

const RUN_TIME = 0.7;

/** A defender leaves his man and joins the markers of another, `columns` before him. Nothing takes him off his run. */
export function bringIn(
  defender: PlayerActor,
  attacker: PlayerActor,
  columns: number,
  onArrive: () => void,
  turn = true,
) {
  const arrive = () => {
    defender.setPlayerState(PlayerState.none);
    defender.idle(Anim.idle);
    onArrive();
    defender.lookAtForward();
  };
  attacker.addResistsNoSort(defender);
  defender.setPlayerState(PlayerState.none);
  defender.moveTargetDefPos(attacker, attacker.resists.length, columns, RUN_TIME, Anim.guard, true, arrive, turn, true);
}
