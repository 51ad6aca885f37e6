/*
 * Plays a skill's animation beside a timed script, whose `effect` step sets the skill off. The
 * caller is told only when the whole script is over.
 */
import { Anim } from '../../../names/match/Anim';
import type { Action, SkillShow } from '../orders';
import type { PlayerFigure } from '../PlayerFigure';
import { ScriptState } from './ScriptState';

/** A player shows a skill, which acts in the middle of it. */
export class SkillState extends ScriptState {
  constructor(
    player: PlayerFigure,
    private readonly show: SkillShow,
    private readonly afterwards: Action,
  ) {
    super(player);
  }

  override enter(): void {
    const { anim, loop, script } = this.show;
    if (anim) this.actor.playAnim(anim, !!loop);
    this.run(script);
  }

  protected onStep(name: string): void {
    if (name === 'effect') this.show.skill?.excute();
  }

  protected onEnd(): void {
    const { endAnim } = this.show;
    // Set before the calls below, which may replace this state, so that a finished show is not
    // reported as called off.
    this.isDone = true;
    // `Anim.none` leaves him in the pose he has; no `endAnim` at all means the usual idle one.
    if (endAnim !== Anim.none) this.actor.idle(endAnim ?? Anim.idle);
    this.afterwards?.();
  }
}
