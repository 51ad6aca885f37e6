import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Clone } from '../Clone';
import { VSkillCommon } from './VSkillCommon';

/** A marker calls a double of himself. The tackles wait for him. */
export class VSkillJYFSS extends VSkillCommon {
  private clone?: Clone;

  protected override act({ clonePlayer }: SkillEntry): void {
    if (clonePlayer) this.clone = new Clone(this.actor, clonePlayer, this.excuteEndFunction);
    else this.excuteEndFunction?.();
  }

  override changeRound(): void {
    this.clone?.changeRound();
  }
}
