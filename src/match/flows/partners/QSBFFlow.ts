/*
 * Plays a link skill that never touches the ball: once it is announced the partner appears without
 * a shadow, holds his pose for 1.5 seconds and vanishes, and half a second later the flow
 * finishes.
 */
import { Anim } from '../../../names/match/Anim';
import { LinkSkill } from '../../../names/match/skills';
import { LinkFlow } from './LinkFlow';
import { Partner } from './Partner';

/** The partner gathers his strength for the shot that follows. */
export class QSBFFlow extends LinkFlow {
  protected readonly code = LinkSkill.qsbf;

  protected playLink(): void {
    const partner = new Partner(this, this.player);
    this.announce(() =>
      partner.appear(linkPlayer => {
        linkPlayer.hidShadow();
        linkPlayer.playAnim(Anim.skill_qsbf, false);
        this.wait(1.5, () => {
          partner.vanish();
          this.wait(0.5, () => this.finish());
        });
      }),
    );
  }
}
