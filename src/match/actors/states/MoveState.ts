import { Directional } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import type { PlayerActor } from '../PlayerActor';
import { StraightMove } from './StraightMove';

/** Degrees a second. */
const DRIBBLE_SPIN = 300;

/** A player runs to a point; a ball at his feet rolls along. */
export class MoveState extends StraightMove<PlayerActor> {
  override enter(): void {
    const { actor } = this;
    const order = actor.blackBoard;
    const target = order.moveDetailPos ?? BattleUtils.converLogicPos2WorldPos(order.moveTargetY, order.moveTargetX);
    const dir = order.moveChangeScale && target.x <= actor.node.x ? Directional.left : Directional.right;
    if (order.moveChangeScale) actor.body.setScale(dir === Directional.left ? -1 : 1, 1);
    if (order.moveAnim) actor.playAnim(order.moveAnim, !!order.moveLoop);
    if (order.moveDuration === 0) actor.setPosition(target);
    if (actor.ball?.isAtFeetOf(actor)) actor.ball.playRotate(DRIBBLE_SPIN, false, order.moveDuration, dir);
    this.setOut(target, order.moveDuration, order.moveEndActon);
  }
}
