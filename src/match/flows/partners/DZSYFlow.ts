import { LinkSkill } from '../../../names/match/skills';
import { clearLooseBall, playLongBall } from '../shared/quickCounter';
import { LinkFlow } from './LinkFlow';

/** A defender who has won the ball clears it for a counter-attack, or leaves that to a long ball. It ends the attack. */
export class DZSYFlow extends LinkFlow {
  protected readonly code = LinkSkill.dzsy;

  protected playLink(): void {
    this.showName();
    if (this.findLink(LinkSkill.fjlx)) return playLongBall(this, this.player);
    this.board.ksfj_round = true;
    clearLooseBall(this, this.player);
  }
}
