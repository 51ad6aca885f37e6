import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { LinkSkill, Skill } from '../../../names/match/skills';
import { CLOSING_IN } from '../../actors/player/PlayerRuns';
import { SkillFlow } from '../SkillFlow';
import { meetPasser } from '../shared/blows';
import { cellOf } from '../shared/kicks';
import { startsCounter } from '../shared/quickCounter';

/** A marker lunges at a midfielder and is back on his feet at once. The duel goes on beside it, and ends the step. */
export class GQFSFlow extends SkillFlow {
  protected readonly code = Skill.gqfs;

  protected playSkill(): void {
    const { carrier, holder, board } = this;
    this.banner(this.skillData, () => {
      // Who wins the ball for a counter-attack, or leaves the tackle to his partner, is on his way already.
      const busy = carrier.resists.filter(
        marker => startsCounter(this, marker) || this.findLink(LinkSkill.txfc, marker),
      );
      meetPasser(carrier, [holder, ...busy]);
      if (!busy.includes(holder)) this.playMainResist();
      this.attack(carrier, this.frame);
      this.wait(1.1, () => {
        carrier.showDam(board.passer_def_dam);
        holder.showDam(board.passer_att_dam);
      });
    });
  }

  private playMainResist(): void {
    const { carrier, holder: resister } = this;
    const [startColumn, startRow] = cellOf(resister);
    const [column, row] = cellOf(carrier);
    const meetingRow = startRow + CLOSING_IN * (row - startRow);
    const getUp = () => {
      if (resister.data.hp <= 0) return resister.idle(Anim.fall_down2);
      resister.move(
        startColumn - 0.2 * carrier.forward,
        meetingRow - 0.8,
        { seconds: 0.25, anim: Anim.skill_GQFS1 },
        () => {
          resister.idle(Anim.skill_GQFS2);
          resister.mirror();
        },
      );
    };
    resister.moveKuaisufanji(carrier, 0, 2, { seconds: 0.6, anim: Anim.move1 }, () => {
      this.sound(MusicRes.MatchBreak);
      resister.move(column + carrier.forward, row, { seconds: 0.3, anim: Anim.sliding_tackle, once: true }, getUp);
    });
  }
}
