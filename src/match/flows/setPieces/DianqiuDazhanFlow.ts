import type { PlayerActor } from '../../actors/PlayerActor';
import { ShotBeats } from '../shot/ShotBeats';
import { SpotKickFlow } from './SpotKickFlow';

const RIGHT_GOAL = 1;

/** One kick of a shoot-out. Both sides take theirs at the same goal. */
export class DianqiuDazhanFlow extends SpotKickFlow {
  protected faceKeeper(shooter: PlayerActor): ShotBeats {
    return new ShotBeats(this, shooter, this.board.doorKeeper, RIGHT_GOAL);
  }
}
