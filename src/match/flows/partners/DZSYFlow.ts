import { Anim } from '../../../names/Anim';
import { LinkSkill } from '../../../names/skills';
import { Kick, Spin } from '../shared/kicks';
import { beside } from '../shared/places';
import { CLEARANCE } from '../shared/quickCounter';
import { LinkFlow } from './LinkFlow';

/** Pixels behind the ball from which he kicks it. */
const RUN_UP = 40;

/** A defender who has won the ball clears it for a counter-attack, or leaves that to a long ball. It ends the attack. */
export class DZSYFlow extends LinkFlow {
  protected readonly code = LinkSkill.dzsy;

  protected playLink(): void {
    const { player: passer, board, ball } = this;
    this.showName();
    if (this.findLink(LinkSkill.fjlx)) {
      board.fjlx_passer = passer;
      return this.workflow.playLinkSkillFlow(LinkSkill.fjlx);
    }
    board.ksfj_round = true;
    this.battle.view.camera.pause();
    ball.resetParent2();
    passer.checkTaskId();
    passer.moveDetailPos(beside(ball, -RUN_UP * passer.forward, 0), 0.5, Anim.break_through, true, () => this.clear());
  }

  private clear(): void {
    const { player: passer } = this;
    const land = () => this.wait(0.5, () => this.endAttack());
    passer.lookAtForward();
    passer.shoot(Anim.shoot, Kick.normal, () => {
      passer.idle(Anim.idle);
      this.ball.shootForward(passer, Spin.kicked, 0.6, CLEARANCE, land, true);
    });
  }
}
