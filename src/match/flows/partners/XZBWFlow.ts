/*
 * Sends a whirl from the keeper to the shooter and back, settling the damage at the far end and
 * the recovery on its return. What strikeDown answers also decides the ending: the shooter's fall
 * ends the attack, or else the whirl's return finishes the flow, so the two endings exclude each
 * other.
 */
import type { PointData } from '../../../engine/pixi';
import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill } from '../../../names/match/skills';
import { strikeDown } from '../shared/blows';
import { HeldEffect } from '../shared/HeldEffect';
import { beside, distance } from '../shared/places';
import { LinkFlow } from './LinkFlow';
import { Partner } from './Partner';

/** Pixels a second. */
const SPEED = 500;

/** The keeper's partner sends a whirl at the shooter, which brings strength back to the keeper. */
export class XZBWFlow extends LinkFlow {
  protected readonly code = LinkSkill.xzbw;

  protected playLink(): void {
    const partner = new Partner(this, this.player);
    this.announce(() =>
      partner.appear(linkPlayer => {
        linkPlayer.playAnim(Anim.skill_xzbw, false);
        this.wait(0.5, () => HeldEffect.take(this, Effect.link_xzbw, 'idle', true, whirl => this.send(whirl)));
        this.wait(1, () => partner.vanish());
      }),
    );
  }

  private send(whirl: HeldEffect): void {
    const { player: keeper, data } = this;
    const shooter = this.board.ballOwner!;
    // The seconds come from the distance at the moment of the call: 750 pixels take 750 / 500 =
    // 1.5 seconds. The whirl must therefore stand at its starting point before the first flight is
    // asked for.
    const fly = (to: PointData, then: () => void) => whirl.flyTo(to, distance(whirl.node, to) / SPEED, then);
    whirl.node.position = beside(keeper, 150 * keeper.forward, 30);
    fly(shooter.node.position, () => {
      const isDown = strikeDown(shooter, data.dam, data);
      if (isDown) shooter.playFallDown(() => this.wait(0.5, () => this.endAttack('frame')));
      else shooter.playKnockback();
      // The whirl turns back whether or not the shooter is down, since the keeper's recovery and
      // the release of the effect both wait for its return.
      fly(beside(keeper, 0, 30), () => {
        keeper.addExtraHp(data.recoverHp ?? 0);
        keeper.showRecover(data.dam ?? 0, 0.3);
        whirl.release();
        if (!isDown) this.wait(0.6, () => this.finish());
      });
    });
  }
}
