import { Anim } from '../../../names/match/Anim';
import { ScriptState } from './ScriptState';

/** A player shows a skill, which acts in the middle of it. */
export class SkillState extends ScriptState {
  override enter(): void {
    const { skillAnim, skillAnimLoop, skillSequence } = this.actor.blackBoard;
    if (skillAnim) this.actor.playAnim(skillAnim, !!skillAnimLoop);
    this.run(skillSequence);
  }

  protected onStep(name: string): void {
    if (name === 'effect') this.actor.blackBoard.skill?.excute();
  }

  protected onEnd(): void {
    const { skillEndAnim, skillEndAction } = this.actor.blackBoard;
    this.isDone = true;
    if (skillEndAnim !== Anim.none) this.actor.idle(skillEndAnim ?? Anim.idle);
    skillEndAction?.();
  }
}
