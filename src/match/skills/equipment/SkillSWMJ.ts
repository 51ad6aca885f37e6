import { Anim } from '../../../names/match/Anim';
import { towards } from '../../rules/towards';
import { EquipmentSkill } from './EquipmentSkill';

/** Pixels before the keeper. */
const DISTANCE = 40;

/** Its holder runs back to stand before his keeper. */
export class SkillSWMJ extends EquipmentSkill {
  protected override act(): void {
    const { actor } = this;
    const { blackBoard, field } = this.battle;
    actor.moveDetailPos(
      towards(field.keeperOf(actor).node, actor.node, DISTANCE),
      { seconds: 1, anim: Anim.break_through },
      () => {
        if (blackBoard.ballOwner) actor.lookAt(blackBoard.ballOwner);
        actor.playAnim(Anim.defend4, false);
      },
    );
  }
}
