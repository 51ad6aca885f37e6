import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { heal } from '../healing';
import { OnceSkill } from './OnceSkill';

/** A tackle that gives its holder strength. */
export class SkillRXCQ extends OnceSkill {
  protected act(entry?: SkillEntry): void {
    heal(this.actor, entry?.recoverHP, 0.5);
  }
}
