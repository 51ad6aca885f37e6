import { CityFSMState } from '../../city/CityConst';
import { WalkerState } from '../../walk/states/WalkerState';
import type { CityPlayer } from '../CityPlayer';

/** Works on what the figure touches, and follows the joystick meanwhile. */
export abstract class CityWorkState extends WalkerState<CityPlayer> {
  override readonly isSteered = true;

  override onExit(): void {
    this.player.halt();
  }

  /** Nothing is left within reach. */
  protected leaveWork(): void {
    const { player } = this;
    player.changeState(player.blackBoard.move_dir ? CityFSMState.move : CityFSMState.idle);
  }
}
