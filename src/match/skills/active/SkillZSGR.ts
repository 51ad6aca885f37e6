import { Anim } from '../../../names/match/Anim';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseSkill } from '../BaseSkill';

/** The passer barges through his markers, and each of them pays for it. */
export class SkillZSGR extends BaseSkill {
  protected override onExcute(): void {
    const { blackBoard, field } = this.battle;
    for (const { id, dam } of this.entryIn(blackBoard.passEvent)?.attDams ?? []) {
      const marker = field.getActor(id);
      if (marker) this.wait(0.5, () => this.hit(marker, dam));
    }
  }

  private hit(marker: PlayerActor, dam: number): void {
    marker.dam(dam);
    marker.showDam(dam);
    if (marker.data.hp <= 0) this.wait(0.5, () => marker.idle(Anim.fall_down2));
  }
}
