/*
 * Sends the partner on one straight run through the ball, with a held effect fastened to him, and
 * times the blow to the moment he reaches it. The man named by `defId` falls, the ball flies off,
 * and the attack ends 1.5 seconds after the blow. The effect and the partner outlast that end by
 * 0.3 seconds, until the `leave` callback made in playLink clears both.
 */
import { Anim } from '../../../names/match/Anim';
import { Directional } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { towards } from '../../rules/towards';
import { HeldEffect } from '../shared/HeldEffect';
import { beside, distance } from '../shared/places';
import { LinkFlow } from './LinkFlow';
import { Partner } from './Partner';

/** Pixels, and pixels a second. */
const DASH = { length: 600, speed: 300 };

/** A defender's partner charges through the ball and the man on it. It ends the attack. */
export class SJHFFlow extends LinkFlow {
  protected readonly code = LinkSkill.sjhf;

  protected playLink(): void {
    const partner = new Partner(this, this.player);
    this.battle.resume();
    partner.appear(linkPlayer =>
      HeldEffect.take(this, Effect.skill_sjhf, 'idle', true, effect =>
        this.dash(linkPlayer, effect, () => {
          effect.release();
          partner.remove();
        }),
      ),
    );
  }

  private dash(linkPlayer: PlayerActor, effect: HeldEffect, leave: () => void): void {
    const { ball } = this;
    ball.resetParent2();
    linkPlayer.lookAtPos(ball.node);
    effect.node.parent = linkPlayer.node;
    effect.node.siblingIndex = 0;
    // As a child of the partner's node the effect travels with him. Its direction is copied from
    // his body just once, so he must have turned to the ball before this.
    effect.node.scaleX = linkPlayer.body.scaleX;
    const way = distance(linkPlayer.node, ball.node);
    const end = towards(linkPlayer.node, ball.node, DASH.length);
    linkPlayer.moveDetailPos(end, { seconds: DASH.length / DASH.speed, anim: Anim.skill_sjhf });
    // The run is 600 pixels in 2 seconds however near the ball is, so the blow falls on the way:
    // with the ball 150 pixels off, after 150 / 300 = 0.5 seconds.
    this.wait(way / DASH.speed, () => {
      this.battle.field.getActor(this.data.defId)?.playFallDown();
      ball.ballMoveWorldPos({ to: beside(ball, 0, 1000), seconds: 1, dir: Directional.left });
      this.wait(1.5, () => {
        this.endAttack('frame');
        this.wait(0.3, leave);
      });
    });
  }
}
