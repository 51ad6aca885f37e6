import { OnceSkill } from './OnceSkill';

/** A shot that takes all but the last of the shooter's hit points. */
export class SkillRXCS extends OnceSkill {
  protected act(): void {
    const cost = Math.max(0, this.actor.data.hp - 1);
    this.actor.dam(cost);
    this.actor.showDam(cost);
  }
}
