import type { Effect } from '../../../names/match/Effect';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseFlow } from '../BaseFlow';
import { HeldEffect } from '../shared/HeldEffect';

/** A keeper's skill that takes the pitch before the shot. */
export abstract class KeeperFlow extends BaseFlow {
  protected keeper!: PlayerActor;
  protected shooter!: PlayerActor;

  protected override onInit(): void {
    this.keeper = this.board.doorKeeper!;
    this.shooter = this.board.ballOwner!;
  }

  /** An effect that stands where he does, and looks his way. */
  protected atKeeper(key: Effect, anim: string, onReady: (effect: HeldEffect) => void): void {
    const { node, body } = this.keeper;
    HeldEffect.take(this, key, anim, false, effect => {
      effect.node.position = node.position;
      effect.node.setScale(body.scaleX, body.scaleY);
      onReady(effect);
    });
  }
}
