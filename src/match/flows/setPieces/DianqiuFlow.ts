import type { PlayerActor } from '../../actors/PlayerActor';
import { keeperFacing } from '../../turns/sides';
import { ShotBeats } from '../shot/ShotBeats';
import { SpotKickFlow } from './SpotKickFlow';

/** A penalty in the course of the match. */
export class DianqiuFlow extends SpotKickFlow {
  protected faceKeeper(shooter: PlayerActor): ShotBeats {
    const keeper = keeperFacing(shooter);
    keeper.lookAt(shooter);
    return new ShotBeats(this, shooter, keeper);
  }

  protected override border(): void {
    super.border();
    this.keepOut();
  }
}
