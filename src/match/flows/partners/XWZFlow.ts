/*
 * Sends a held effect from the keeper to the shooter and settles the damage after the same half
 * second. The answer of strikeDown picks the ending: a shooter who is down falls and the attack
 * ends, while one who still stands is knocked back and the flow finishes 0.2 seconds later.
 */
import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill } from '../../../names/match/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import { strikeDown } from '../shared/blows';
import { HeldEffect } from '../shared/HeldEffect';
import { beside } from '../shared/places';
import { LinkFlow } from './LinkFlow';

const FLIGHT = 0.5;

/** The keeper's partner strikes the shooter from afar. The shot follows, if the shooter still stands. */
export class XWZFlow extends LinkFlow {
  protected readonly code = LinkSkill.xwz;

  protected playLink(): void {
    const { player: keeper, data } = this;
    const shooter = this.board.ballOwner!;
    this.battle.resume();
    HeldEffect.take(this, Effect.link_xwz, 'idle', true, effect => {
      effect.node.position = keeper.node.position;
      BattleUtils.lookAtX(effect.node, shooter.node);
      effect.flyTo(beside(shooter, 0, 20), FLIGHT, () => {
        keeper.playAnim(Anim.idle, true);
        effect.release();
      });
    });
    // The blow has its own clock and does not hang on the effect's callback. The two meet because
    // both use FLIGHT, so change the constant and not one of its uses.
    this.wait(FLIGHT, () => {
      if (strikeDown(shooter, data.dam, data)) return shooter.playFallDown(() => this.endAttack('frame'));
      shooter.playKnockback();
      this.wait(0.2, () => this.finish());
    });
  }
}
