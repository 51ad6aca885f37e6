import { LinkSkill, NumberSkill } from '../../../names/match/skills';
import { BaseFlow } from '../BaseFlow';
import { clearLooseBall, playLongBall } from '../shared/quickCounter';

/** A defender runs onto the ball that his partner has won, and sends it upfield. A counter-attack follows. */
export class KSFJFlow extends BaseFlow {
  protected onPlay(): void {
    const { board } = this;
    const defender = this.getNumberSkillActor(NumberSkill.ksfj, board.currEvent?.numSkills)!;
    if (this.findLink(LinkSkill.fjlx)) return playLongBall(this, defender);
    board.ksfj_round = true;
    this.cutIn(defender, () => clearLooseBall(this, defender));
  }
}
