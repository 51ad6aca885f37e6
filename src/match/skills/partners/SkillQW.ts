import { SkillNormal } from './SkillNormal';

/** His partner keeps a player who has lost all hit points in play. */
export class SkillQW extends SkillNormal {
  protected override onExcute(): void {
    super.onExcute();
    this.actor.data.hp = 1;
  }
}
