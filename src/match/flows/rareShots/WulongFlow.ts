import { Effect } from '../../../names/match/Effect';
import { BaseFlow } from '../BaseFlow';
import { ShotBeats } from '../shot/ShotBeats';
import { ShotOutcomes } from '../shot/ShotOutcomes';
import { skillMap } from '../shot/shotTable';

/** A run to the goal line ends with the ball going in off the markers. Its caller has counted the goal. */
export class WulongFlow extends BaseFlow {
  protected onPlay(): void {
    this.ball.hide();
    this.ball.playEffect(Effect.ball_number_lzqs, { anim: 'idle2' });
    new ShotOutcomes(this, new ShotBeats(this, this.board.ballOwner!), skillMap.lzqs).wulong(() => this.finish());
  }
}
