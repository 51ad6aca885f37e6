import { AttSide, RoundType } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { BaseFlow } from '../BaseFlow';

/** From the keeper, in pixels: the crater before him, and the flame above. */
const CRATER_AHEAD = 100;
const FLAME_HEIGHT = 50;

/** The transformed keeper blasts the ball that he has caught up the pitch. A counter-attack follows. */
export class XJTTFJFlow extends BaseFlow {
  protected onPlay(): void {
    const { battle, board } = this;
    const keeper = board.attSide === AttSide.left ? battle.field.rightGoalKeeper : battle.field.leftGoalKeeper;
    const { x, y } = keeper.node;
    board.round_type = RoundType.xjttfj;
    this.getEffect(Effect.skill_xjttfj_lf2, 'skill2', false, crater => {
      battle.addChildByPath(crater, 'grid');
      crater.setPosition(x + CRATER_AHEAD * keeper.forward, y);
      crater.scaleX = keeper.forward;
      battle.addChangeRoundCallback(() => battle.factory.returnEffect(Effect.skill_xjttfj_lf2, crater));
    });
    this.playEffect(Effect.skill_xjttfj_lf, 1.2, {
      at: { x, y: y + FLAME_HEIGHT },
      anim: 'skill1',
      scale: { x: keeper.forward, y: 1 },
    });
    this.wait(1, () => this.endAttack());
  }
}
