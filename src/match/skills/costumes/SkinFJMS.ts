import { Effect } from '../../../names/match/Effect';
import { BaseSkill } from '../BaseSkill';
import { takeEffect } from '../takeEffect';

/** The keeper holds on with one hit point. */
export class SkinFJMS extends BaseSkill {
  protected override onExcute(): void {
    const { battle, actor } = this;
    actor.data.hp = 1;
    takeEffect(battle, Effect.skill_lsshs_fjms, 'idle2', false, node => {
      battle.addChildByPath(node, 'actors');
      node.position = actor.node.position;
      node.setScale(actor.body.scaleX, actor.body.scaleY);
      this.wait(2, () => battle.factory.returnEffect(Effect.skill_lsshs_fjms, node));
    });
  }
}
