import type { MemberRecord } from '../../../model/records/match/MemberRecord';
import { Effect } from '../../../names/match/Effect';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { AnyFlow } from '../BaseFlow';
import { HeldEffect } from '../shared/HeldEffect';

/** Never more than one of them is seen at a time. */
const PARTNER_ID = 9999;

/** Seconds into the opening puff at which the figures change, and for which each puff lasts. */
export const PUFF = { change: 0.5, opening: 0.8, closing: 0.5 };

/** The figure of a partner from the hall of fame, who takes a player's place for one skill. */
export class Partner {
  /** Absent until he stands on the pitch, and once he has left it. */
  actor?: PlayerActor;
  private hasLeft = false;

  constructor(
    private readonly flow: AnyFlow,
    private readonly player: PlayerActor,
  ) {
    flow.battle.addChangeRoundCallback(() => this.remove());
  }

  /** A puff at the player, out of which the partner steps in his place. */
  appear(onReady: (partner: PlayerActor) => void): void {
    this.puff('idle1', puff => {
      puff.releaseAfter(PUFF.opening);
      this.flow.wait(PUFF.change, () => this.add(onReady));
    });
  }

  /** Another puff, and the player is back. */
  vanish(seconds = PUFF.closing): void {
    this.puff('idle2', puff => puff.releaseAfter(seconds));
    this.showPlayer();
    this.remove();
  }

  /** The puff goes along with the player. */
  puff(anim: 'idle1' | 'idle2', onReady: (puff: HeldEffect) => void): void {
    HeldEffect.take(this.flow, Effect.link_bianshen, anim, false, puff => {
      puff.node.parent = this.player.node;
      onReady(puff);
    });
  }

  /** Changes the figures, without a puff. */
  add(onReady: (partner: PlayerActor) => void): void {
    const { player } = this;
    const { field } = this.flow.battle;
    const enter = (actor: PlayerActor) => {
      if (this.hasLeft) return field.removeActor(actor);
      this.actor = actor;
      actor.setPosition(player.node.position);
      actor.body.setScale(player.body.scaleX, player.body.scaleY);
      actor.show();
      onReady(actor);
    };
    player.hideBody();
    player.hidShadow();
    field.addActor(this.record(), player.team, player.isGuest, enter, true);
  }

  showPlayer(): void {
    this.player.showBody();
    this.player.showShadow();
  }

  remove(): void {
    if (this.actor) this.flow.battle.field.removeActor(this.actor);
    this.actor = undefined;
    this.hasLeft = true;
  }

  private record(): MemberRecord {
    const { data, x, line, cloth, linkPlayer } = this.player.data;
    const { skin, pic, name } = linkPlayer!;
    return { ...structuredClone(data), skin, pic, name, x, line, cloth, id: PARTNER_ID, avatar: '' };
  }
}
