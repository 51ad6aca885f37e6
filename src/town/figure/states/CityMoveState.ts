import { MoveState } from '../../walk/states/MoveState';
import type { CityPlayer } from '../CityPlayer';

const FAST = 1.5;

/** Walks, or runs once the player has learnt to. */
export class CityMoveState extends MoveState<CityPlayer> {
  protected override get animOnFoot(): string {
    return this.player.Move2 ? this.player.blackBoard.move2_anim : super.animOnFoot;
  }

  protected override get speedFactor(): number {
    return this.player.Move2 ? FAST : 1;
  }
}
