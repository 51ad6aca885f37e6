import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Clone } from '../Clone';
import { OnceSkill } from './OnceSkill';

/** A defender calls a double of himself. */
export class SkillFSBQ extends OnceSkill {
  private clone?: Clone;

  protected act(entry?: SkillEntry): void {
    if (entry?.clonePlayer) this.clone = new Clone(this.actor, entry.clonePlayer);
  }

  override changeRound(): void {
    this.clone?.changeRound();
  }
}
