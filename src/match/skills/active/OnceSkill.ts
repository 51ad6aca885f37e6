import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { BaseSkill } from '../BaseSkill';

/** An active skill that acts once in a match, however often a flow calls on it. */
export abstract class OnceSkill extends BaseSkill {
  protected abstract act(entry?: SkillEntry): void;

  protected override onExcute(entry?: SkillEntry): void {
    if (this.isPlay) return;
    this.isPlay = true;
    this.act(entry);
  }
}
