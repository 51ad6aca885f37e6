/*
 * Turns a player towards a point, starts his animation and lets the inherited straight move carry
 * him there.
 */
import type { PointData } from '../../../engine/pixi';
import { Directional } from '../../../names/match/BattleConst';
import type { Action, Run } from '../orders';
import type { PlayerFigure } from '../PlayerFigure';
import { StraightMove } from './StraightMove';

/** Degrees a second. */
const DRIBBLE_SPIN = 300;

/** A player runs to a point; a ball at his feet rolls along. */
export class MoveState extends StraightMove<PlayerFigure> {
  constructor(
    player: PlayerFigure,
    private readonly to: PointData,
    private readonly run: Run,
    onArrive: Action,
  ) {
    super(player, onArrive);
  }

  override enter(): void {
    const { actor, to } = this;
    const { seconds, anim, once, keepsFacing } = this.run;
    // A target straight above or below him, with the same x, counts as left. If he keeps his
    // facing, the ball is spun to the right whatever the target.
    const dir = !keepsFacing && to.x <= actor.node.x ? Directional.left : Directional.right;
    if (!keepsFacing) actor.body.setScale(dir === Directional.left ? -1 : 1, 1);
    if (anim) actor.playAnim(anim, !once);
    // With no time to run he is put on the target first, so the move starts and ends there;
    // `onArrive` still waits for the next logic step and drawn frame.
    if (seconds === 0) actor.setPosition(to);
    if (actor.ball?.isAtFeetOf(actor)) actor.ball.playRotate(DRIBBLE_SPIN, false, seconds, dir);
    this.setOut(to, seconds);
  }
}
