import { Tool } from '../../../core/util/Tool';
import type { Node } from '../../../engine/scene/Node';
import type { Effect } from '../../../names/match/Effect';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { Vector } from '../../clock/BattleTween';
import { BaseSkill } from '../BaseSkill';
import { takeEffect } from '../takeEffect';

/** An active skill by which a passer throws something to the player who will shoot. */
export abstract class ThrowingSkill extends BaseSkill {
  /** All that it has on the pitch, until `clearAfter`. */
  private shown: Node[] = [];

  protected abstract readonly key: Effect;

  /** An effect that goes along with a player. */
  protected showOn(player: PlayerActor, anim: string, height = 0, onReady?: () => void): void {
    takeEffect(this.battle, this.key, anim, false, node => {
      node.parent = player.node;
      node.y = height;
      this.shown.push(node);
      onReady?.();
    });
  }

  /** An effect that flies from a place to the receiver, wherever he runs, on a bow towards the height `peak`. */
  protected throwTo(
    receiver: PlayerActor,
    anim: string,
    from: Vector,
    peak: () => number,
    seconds: number,
    onArrive: () => void,
  ): void {
    const { battle } = this;
    takeEffect(battle, this.key, anim, true, node => {
      const place = { x: from.x, y: from.y };
      const fly = (ratio: number) => {
        Tool.curve(ratio, from, { x: (from.x + receiver.node.x) / 2, y: peak() }, receiver.node, place);
        node.position = place;
      };
      battle.addChildByPath(node, 'actors');
      node.position = from;
      node.scaleX = this.actor.forward;
      this.shown.push(node);
      battle.tween.doNum(0, 1, seconds, fly, 0, () => {
        node.active = false;
        onArrive();
      });
    });
  }

  protected clearAfter(seconds: number): void {
    this.wait(seconds, () => {
      for (const node of this.shown.splice(0)) this.battle.factory.returnEffect(this.key, node);
    });
  }
}
