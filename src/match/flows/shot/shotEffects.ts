/*
 * Turns the optional fields of a shot's tuning into what is seen on the pitch, in two steps: the
 * run-up, then the moment the ball leaves. Each effect depends on its own field, so a plain shot
 * passes through with nothing extra shown. The flow supplies the ball and the timers.
 */
import { BallEffectType } from '../../../names/match/BattleConst';
import type { AnyFlow } from '../BaseFlow';
import type { ShotBeats } from './ShotBeats';
import type { ShotTuning } from './ShotTuning';

/** What a kind of shot shows while its kick begins. */
export function playRunUp(flow: AnyFlow, { shooter, dir, from }: ShotBeats, tuning: ShotTuning): void {
  if (tuning.ballMove && !flow.board.qdbs_round) {
    const { power, time, xOffset, yOffset, fallTime, fallY } = tuning.ballMove;
    // Only the column offset follows the shooter's direction; the row offset is the same for both
    // sides. With xOffset 1 and forward -1, column 20 becomes 19.
    const [column, row] = [from[0] + xOffset * shooter.forward, from[1] + yOffset];
    flow.ball.stopMove();
    flow.ball.resetParent2();
    flow.ball.ballMove({ to: [column, row], seconds: time, dir, spin: power, arc: [null, null, fallTime, fallY] });
  }
  if (tuning.playerMirrorBackTime) {
    shooter.mirror();
    flow.wait(tuning.playerMirrorBackTime, () => shooter.mirror());
  }
  if (tuning.excuteSkill) shooter.excuteActiveSkill();
}

/** And as the ball leaves. */
export function playKickEffects(flow: AnyFlow, beats: ShotBeats, tuning: ShotTuning): void {
  const { ball } = flow;
  const { ballEffect: trail, shootEffect: marks, shootEffectCustom: standing, shootBodyEffect: body } = tuning;
  if (trail && tuning.hideBall) ball.hide();
  if (trail)
    ball.playEffect(trail.effect, {
      anim: trail.anim,
      loop: trail.loop,
      type: trail.type,
      timeScale: trail.timeScale ?? 1,
    });
  if (marks)
    ball.playEffect(marks.effect, {
      anim: marks.anim,
      loop: false,
      type: BallEffectType.unfollow_multi_intervals,
      interval: marks.interval,
      count: marks.times,
    });
  if (standing) {
    // Any position other than 'door' falls back to the origin.
    const at = standing.pos === 'door' ? beats.post : { x: 0, y: 0 };
    flow.playEffect(standing.effect, standing.duration, { at, anim: standing.anim });
  }
  if (body) flow.playBodyEffect(beats.shooter.node, body.effect, body.anim, body.loop, body.time);
}
