import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { BaseFlow } from '../BaseFlow';
import { bringIn } from '../shared/bringIn';

/** A defender's partner sends him to the man whom the pass is meant for. The pass follows. */
export class YDJGFlow extends BaseFlow<SkillEntry> {
  protected onPlay(entry: SkillEntry): void {
    const guard = this.actorOf(entry);
    guard.playMRTSkill(guard.data.getLinkSkilldata(entry.skillId)!);
    bringIn(guard, this.actorOf({ id: entry.defId! }), 1, () => this.finish(), false);
  }
}
