import { Anim } from '../../../names/Anim';
import { LinkSkill, NumberSkill } from '../../../names/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BattleUtils } from '../../rules/BattleUtils';
import { BaseFlow } from '../BaseFlow';
import { clearBall } from '../shared/quickCounter';

/** Pixels behind the ball at which he stops. */
const RUN_UP = 40;

/** A defender runs onto the ball that his partner has won, and sends it upfield. A counter-attack follows. */
export class KSFJFlow extends BaseFlow {
  protected onPlay(): void {
    const { board } = this;
    const defender = this.getNumberSkillActor(NumberSkill.ksfj, board.currEvent?.numSkills)!;
    if (BattleUtils.hasLinkSkill(LinkSkill.fjlx, board.currEvent, this.battle)) {
      board.fjlx_passer = defender;
      return this.workflow.playLinkSkillFlow(LinkSkill.fjlx);
    }
    board.ksfj_round = true;
    this.cutIn(defender, () => this.playKuaisufanji(defender));
  }

  private playKuaisufanji(defender: PlayerActor): void {
    const { ball } = this;
    this.battle.view.camera.pause();
    ball.resetParent2();
    const behindBall = { x: ball.node.x - RUN_UP * defender.forward, y: ball.node.y };
    defender.moveDetailPos(behindBall, 0.5, Anim.break_through, true, () => {
      defender.lookAtForward();
      clearBall(this, defender, () => this.wait(0.5, () => this.endAttack()));
    });
  }
}
